import {
  mdiCeilingLightMultiple,
  mdiCeilingLightMultipleOutline,
  mdiFloorLamp,
  mdiFloorLampOutline,
  mdiGlobeLight,
  mdiGlobeLightOutline,
  mdiLamp,
  mdiLampOutline,
  mdiLightbulb,
  mdiLightbulbFluorescentTube,
  mdiLightbulbFluorescentTubeOutline,
  mdiWallSconceFlat,
  mdiWallSconceFlatOutline,
} from "@mdi/js";

import { IconName } from "@/model/iconNames";

/** Each numbered kind of light has a plain and a bold glyph. */
export const lamps = {
  [IconName.ApplianceLight1]: mdiCeilingLightMultipleOutline,
  [IconName.ApplianceLight1Bold]: mdiCeilingLightMultiple,
  [IconName.ApplianceLight2Bold]: mdiLightbulb,
  [IconName.ApplianceLight3]: mdiFloorLampOutline,
  [IconName.ApplianceLight3Bold]: mdiFloorLamp,
  [IconName.ApplianceLight4]: mdiLampOutline,
  [IconName.ApplianceLight4Bold]: mdiLamp,
  [IconName.ApplianceLight5]: mdiWallSconceFlatOutline,
  [IconName.ApplianceLight5Bold]: mdiWallSconceFlat,
  [IconName.ApplianceLight6]: mdiLightbulbFluorescentTubeOutline,
  [IconName.ApplianceLight6Bold]: mdiLightbulbFluorescentTube,
  [IconName.ApplianceLight7]: mdiGlobeLightOutline,
  [IconName.ApplianceLight7Bold]: mdiGlobeLight,
};
