/** This says how an appliance takes part in electricity companies' demand-response campaigns. */
export type SmartEcoMode = {
  enabled: boolean;
  area: number;
  contract_areas: number[];
  campaign_slug: string;
  campaign_vars: { campaign_name?: string };
  /** Only air conditioners have an adjust type. */
  adjust_type: "adjust1" | "adjust2" | "stop" | "fan";
  apply_all: boolean;
  /**
   * A storage battery keeps this percentage in reserve for an outage. Other appliances have no such value.
   */
  safe_minimum: number;
  show_detail_screen: boolean;
  active_label: string;
};
