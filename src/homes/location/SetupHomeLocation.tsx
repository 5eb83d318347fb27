/*
 * Shows the title of the home location section and, for the owner, one cell that leads to the map.
 * A home with a location gets a cell with its name, and a home without one gets an add cell and a
 * note on why to set it.
 */
import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import type { Home } from "@/model/home";
import { ShowChildComponentIf } from "@/ui/bound";
import { AddCell } from "@/ui/buttons";
import { CellGroup, OneLineTouchableCell, SectionTitle } from "@/ui/cells";
import { ChevronIcon } from "@/ui/icons";

interface SetupHomeLocationProps {
  /**
   * Its location alone decides between the two cells; its id is what the role check uses.
   */
  home: Home;
  /**
   * Both cells call this, so it has to serve a first setup as well as a later change.
   */
  setupHomeLocationPressed: () => void;
}

/** Everybody sees the title, since the member's own switch follows it. Only the owner can open the map. */
export const SetupHomeLocation = ({ home, setupHomeLocationPressed }: SetupHomeLocationProps) => (
  <>
    <SectionTitle label={i18n.t("HOME LOCATION")} />
    <ShowChildComponentIf homeId={home.id} requiredUserRole="owner">
      <CellGroup
        note={
          !home.location && i18n.t("Set the home location to use automations with home location trigger.")
        }
        style={{ marginBottom: 24 }}
      >
        {home.location ? (
          <OneLineTouchableCell
            itemId={GAScreenItemID.SetupHomeLocation_Cell}
            label={i18n.t("{{homeName}}'s location", { homeName: home.name })}
            onPress={setupHomeLocationPressed}
            rightElement={<ChevronIcon />}
          />
        ) : (
          <AddCell
            itemId={GAScreenItemID.HomeSetting_SetupHomeLocation_Button}
            label={i18n.t("Set up home location")}
            onPress={setupHomeLocationPressed}
          />
        )}
      </CellGroup>
    </ShowChildComponentIf>
  </>
);
