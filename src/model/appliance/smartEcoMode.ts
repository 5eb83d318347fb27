/** An appliance's part in the demand-response campaigns of electricity companies, as received. */
export type SmartEcoMode = {
  enabled: boolean;
  area: number;
  contract_areas: number[];
  campaign_slug: string;
  campaign_vars: { campaign_name?: string };
  /** Only air conditioners have an adjust type. */
  adjust_type: "adjust1" | "adjust2" | "stop" | "fan";
  apply_all: boolean;
  /** Storage batteries only: the reserve in percent that is kept for an outage. */
  safe_minimum: number;
  show_detail_screen: boolean;
  active_label: string;
};
