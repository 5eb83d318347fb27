/*
 * Edits a trigger on motion, or on the lack of it, for a hub that the user picks. One MotionChoice
 * in state holds the hub, the direction and the duration; edits replace it, and each render turns
 * it into the trigger offered for saving. The layout follows canUseMovement: if it holds for the
 * hub, there are two directions and a drum for the duration, otherwise a single row with a fixed
 * note.
 */
import { useState } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { URLs } from "@/api/links";
import { i18n, type TextKey } from "@/i18n";
import { nearestIndex } from "@/model/values";
import { DrumCell } from "@/ui/pickers";
import { Caption1Text, InlineSupportLinkText } from "@/ui/text";

import { EitherOr, Group, useSaveTrigger } from "../editorParts";
import { TimeAndDay } from "../time/TimeAndDay";
import type { TriggerEditorProps } from "../triggerEditor";
import { freshest, HubCell, useHubsFor } from "./hubs";
import {
  canUseMovement,
  describeDuration,
  DURATIONS,
  type MotionChoice,
  type MotionTrigger,
  toMotionChoice,
  toMotionTrigger,
  withMotionDevice,
} from "./motionChoice";

function noteOf({ device, isMovement }: MotionChoice): TextKey {
  // This case comes first because it outranks the direction. Its text has no place for
  // selectedTime, which the caller passes all the same.
  if (!canUseMovement(device)) return "Runs 30 minutes after the last motion is detected. {{readMore}}.";
  return isMovement
    ? "If a motion is detected during {{selectedTime}} after the last motion was detected, it will not be executed. {{readMore}}."
    : "Trigger will reactivate {{selectedTime}} after the last motion is detected. {{readMore}}.";
}

const ReadMore = () => (
  <InlineSupportLinkText isBold jaURL={URLs.ReadMoreAboutMotionDetect} textElement={Caption1Text}>
    {i18n.t("Read more about motion detect")}
  </InlineSupportLinkText>
);

/** This trigger fires on motion in a room, or on the lack of it. */
export function MotionEditor({ loaded, onSave }: TriggerEditorProps<MotionTrigger>) {
  // The hubs are looked up for "nonmovement" even if the trigger is on movement. Whether a hub
  // allows both directions is settled for the chosen one, by canUseMovement.
  const devices = useHubsFor("nonmovement");
  // A stored trigger starts from its own hub and a new one from the first in the list. With no hub
  // the choice is undefined, so nothing is shown and Save is disabled.
  const [choice, setChoice] = useState(() => {
    const device = loaded ? freshest(devices, loaded.trigger.device) : devices[0];
    return device && toMotionChoice(device, loaded);
  });
  useSaveTrigger(choice && toMotionTrigger(choice, loaded), onSave);
  // This return has to stay below the hooks, which React must meet in the same order at each
  // render.
  if (!choice) return null;

  const hasChoice = canUseMovement(choice.device);
  // The text describes the duration itself, while the drum stands at the nearest entry of
  // DURATIONS.
  const { label: selectedTime, readableValue, unit } = describeDuration(choice.duration);
  const note = i18n.tt(noteOf(choice), { selectedTime, readMore: <ReadMore /> });
  const motion = {
    label: i18n.t("Motion Detected"),
    itemId: GAScreenItemID.AutomationTriggerMovement_MotionDetected_Cell,
  };
  // The note moves with the layout: it stands under the duration if there is one, and otherwise
  // under the single row.
  return (
    <>
      <EitherOr
        first={hasChoice ? motion : undefined}
        isFirst={choice.isMovement}
        note={!hasChoice && note}
        onChange={(isMovement) => setChoice({ ...choice, isMovement })}
        second={{
          label: i18n.t("No Motion Detected"),
          itemId: GAScreenItemID.AutomationTriggerMovement_NoMotionDetected_Cell,
        }}
      />
      <Group note={hasChoice && note}>
        <HubCell
          device={choice.device}
          devices={devices}
          itemId={GAScreenItemID.AutomationTriggerMovement_Device_Cell}
          onPick={(device) => setChoice(withMotionDevice(choice, device))}
        />
        {hasChoice && (
          <DrumCell
            drumItemId={GAScreenItemID.AutomationTrigger_Nonmovement_Drum}
            index={nearestIndex(DURATIONS, choice.duration)}
            itemId={GAScreenItemID.AutomationTrigger_Nonmovement_Cell}
            items={DURATIONS.map((value) => ({ value, label: describeDuration(value).label }))}
            label={i18n.t(choice.isMovement ? "Deactivate for" : "Run after")}
            onIndex={(index) => setChoice({ ...choice, duration: DURATIONS[index] ?? choice.duration })}
            unit={unit}
            value={readableValue}
          />
        )}
      </Group>
      <TimeAndDay />
    </>
  );
}
