/*
 * Edits the trigger for a home's first arrival or last departure, where the direction is the one
 * thing to choose. The place comes from the home of the current account: while it has a location,
 * each render offers a trigger for saving, and without one a snackbar says who can set it and Save
 * stays disabled. The map is just a picture of the area, as the trigger is built from an id and a
 * type, with no coordinates.
 */
import { useState } from "react";
import { View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { CenterCircle, useHomeLocation, useMapSize } from "@/automation/shared/map";
import { HomeUserList } from "@/homes/shared/members/HomeUserList";
import { i18n } from "@/i18n";
import { AutomationTriggerHomeLocation } from "@/model/automationTrigger";
import { MapView } from "@/platform/map";
import { useAppSelector } from "@/store/hooks";
import { selectAccount } from "@/store/selectors";
import { CellGroup } from "@/ui/cells";
import { SimpleSnackbar } from "@/ui/sheets";

import { EitherOr, useSaveTrigger } from "../editorParts";
import { TimeAndDay } from "../time/TimeAndDay";
import { idIfSameType, type TriggerEditorProps } from "../triggerEditor";

/** This trigger fires at the first arrival at home or the last departure. Its place can't be changed here. */
export function HomeLocationEditor({ loaded, onSave }: TriggerEditorProps<AutomationTriggerHomeLocation>) {
  const home = useAppSelector((state) => selectAccount(state).home);
  // The role only picks the wording of the message: an owner is sent to the settings page, and
  // others are told to ask the owner.
  const isOwner = useAppSelector((state) => selectAccount(state).role === "owner");
  const { width, height } = useMapSize();
  // The region may be absent, and then no map is drawn. If there is a region but no home location,
  // the map is dimmed and has no circle.
  const { currentRegion } = useHomeLocation(width, height, home.location);
  // A new trigger starts as an arrival, because an absent type isn't "location_exit_home" either.
  const [isArriving, setIsArriving] = useState(loaded?.type !== "location_exit_home");

  const type = isArriving ? "location_enter_home" : "location_exit_home";
  // The id is looked up for the type chosen now, so it has to be worked out again at each turn
  // rather than once at the start.
  useSaveTrigger(
    home.location && new AutomationTriggerHomeLocation({ id: idIfSameType(loaded, type), type }),
    onSave,
  );

  return (
    <>
      <SimpleSnackbar
        containerStyle={{ marginTop: 24 }}
        message={i18n.t(
          isOwner
            ? "Home location has not been set up. Please set the home location in the settings page."
            : "Home location has not been set up. Please contact home owner.",
        )}
        open={!home.location}
        severity="error"
      />
      <EitherOr
        first={{
          label: i18n.t("When first person arrives home"),
          itemId: GAScreenItemID.AutomationTriggerHomeLocation_WhenFirstPersonArrives_Cell,
        }}
        isFirst={isArriving}
        onChange={setIsArriving}
        second={{
          label: i18n.t("When last person leaves home"),
          itemId: GAScreenItemID.AutomationTriggerHomeLocation_WhenLastPersonLeaves_Cell,
        }}
      >
        {currentRegion && (
          <View style={!home.location && { opacity: 0.3 }}>
            <MapView
              accessibilityLabel={i18n.t("Map")}
              initialRegion={currentRegion}
              scrollEnabled={false}
              style={{ height }}
            />
            {home.location && <CenterCircle />}
          </View>
        )}
      </EitherOr>
      <TimeAndDay />
      <CellGroup
        note={i18n.t(
          '"At Home" means the user is within the home location area. "Away from Home" means the user is out of the home location area. "Location unavailable" indicates we can not get the location of the user. Only users whose location permission is valid are shown in the list.',
        )}
        title={i18n.t("USERS")}
      >
        <HomeUserList home={home} showOnlyHomeLocationUsers />
      </CellGroup>
    </>
  );
}
