/*
 * Titles a pairing by its company's name, or by an empty one if missing.
 */
import { i18n } from "@/i18n";
import type { CommissioneeFabric } from "@/model/device";

export const fabricTitle = ({ commissioneeFabric }: { commissioneeFabric: CommissioneeFabric }): string =>
  i18n.t("{{company_name}} Device", { company_name: commissioneeFabric.company_name ?? "" });
