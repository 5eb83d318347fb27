import { apiTexts } from "./api";
import { appTexts } from "./app";
import { applianceControlTexts } from "./appliance_control";
import { applianceSetupTexts } from "./appliance_setup";
import { applianceTexts } from "./appliances";
import { automationTexts } from "./automation";
import { blufiTexts } from "./blufi";
import { commonTexts } from "./common";
import { controlTexts } from "./control";
import { energyTexts } from "./energy";
import { energyAutomationTexts } from "./energy_automation";
import { homesTexts } from "./homes";
import { iconTexts } from "./icons";
import { modelTexts } from "./model";
import { partnerSetupTexts } from "./partner_setup";
import { permissionTexts } from "./permissions";
import { settingsTexts } from "./settings";
import { setupTexts } from "./setup";
import { specialTexts } from "./special";
import { storeTexts } from "./store";
import { tariffsTexts } from "./tariffs";
import { uiTexts } from "./ui";

/**
 * The table maps each English wording to its Japanese one. A key may appear in several files, but always with
 * the same Japanese text.
 *
 * We use one word for one thing: home ホーム, hub Ovra, appliance 家電, other devices 機器, phone 端末,
 * automation オートメーション, scene シーン, member メンバー, to link 連携, to update software 更新, to delete 削除.
 * Titles and buttons read 「家電を選択」, and failures read 「…できませんでした」.
 * Punctuation is full-width, and no space separates a Latin word from the Japanese around it.
 */
export const wordings = {
  ...apiTexts,
  ...appTexts,
  ...applianceControlTexts,
  ...applianceSetupTexts,
  ...applianceTexts,
  ...automationTexts,
  ...blufiTexts,
  ...commonTexts,
  ...controlTexts,
  ...energyTexts,
  ...energyAutomationTexts,
  ...homesTexts,
  ...iconTexts,
  ...modelTexts,
  ...partnerSetupTexts,
  ...permissionTexts,
  ...settingsTexts,
  ...setupTexts,
  ...storeTexts,
  ...tariffsTexts,
  ...uiTexts,
};

export { specialTexts };

export type TextKey = keyof typeof wordings | keyof typeof specialTexts;
