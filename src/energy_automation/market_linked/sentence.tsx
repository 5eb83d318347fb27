import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { i18n, isJapanese } from "@/i18n";
import {
  jepxSemAdjustTypeName,
  type JepxSemTrigger,
  jepxSemTriggerName,
  jepxThresholdLogicName,
} from "@/model/energyAutomation";
import { yenPerKWh } from "@/tariffs/shared/market/days";
import { SelectButton, TouchableButton, TouchableText } from "@/ui/buttons";
import { useOnChange } from "@/ui/hooks";
import { Icon, IconName } from "@/ui/icons";
import { guardLastTap } from "@/ui/press";
import { BodyText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { withNewAction, withoutAction } from "./semEdits";
import type { Choice, Editing } from "./SemSheet";

interface Choosing {
  onChoose: (kind: Choice["kind"], index?: number) => void;
}

const Line = ({ children }: { children: ReactNode }) => <View style={styles.line}>{children}</View>;

/** The trigger reads as a sentence whose variable words are buttons. Japanese puts them in another order. */
export function JepxSemTriggerView({ trigger, onChoose }: Choosing & { trigger: JepxSemTrigger }) {
  const threshold = trigger.manual?.threshold;
  const type = (
    <SelectButton
      itemId="JepxSem_Trigger_Button"
      key="type"
      label={jepxSemTriggerName(trigger.type)}
      onPress={() => onChoose("trigger")}
    />
  );
  const price = (
    <SelectButton
      itemId="JepxSem_Threshold_Button"
      key="price"
      label={threshold ? `${threshold}${yenPerKWh()}` : i18n.t("+ Price")}
      onPress={() => onChoose("threshold")}
    />
  );
  const isAutomatic = trigger.type === "automatic";
  return (
    <View style={{ gap: 8 }}>
      <BodyText>{i18n.t("When the electricity price is")}</BodyText>
      {isAutomatic ? (
        <>
          <Line>
            {type}
            <BodyText>{i18n.t("SEM_ACTION_Within")}</BodyText>
          </Line>
          <Line>
            <BodyText>{i18n.t("SEM_ACTION_One time").trimEnd()}</BodyText>
            <SelectButton
              itemId="JepxSem_Logic_Button"
              label={jepxThresholdLogicName(trigger.automatic?.logic)}
              onPress={() => onChoose("logic")}
            />
            <BodyText>{i18n.t("time period, set")}</BodyText>
          </Line>
        </>
      ) : (
        <Line>{isJapanese() ? [price, type] : [type, price]}</Line>
      )}
      {(!isAutomatic || isJapanese()) && <BodyText>{i18n.t("SEM_ACTION_Set")}</BodyText>}
    </View>
  );
}

/** Each operated air conditioner has a box, and a button below adds another. */
export function JepxSemActions({ automation, airConditioners, onChange, onChoose }: Editing & Choosing) {
  const { elements, surface } = useTheme().themeColors;
  useOnChange(automation.actions.length, guardLastTap);
  const isFull = automation.actions.length === airConditioners.length;
  const nameOf = (id: string | undefined) =>
    airConditioners.find((appliance) => appliance.id === id)?.nickname || i18n.t("+ Appliance");
  return (
    <>
      {automation.actions.map(({ appliance, adjustType }, index) => (
        <View
          aria-label={nameOf(appliance.id)}
          key={index}
          role="group"
          style={[styles.action, { borderColor: elements.divider }]}
        >
          <View style={[styles.line, { flexWrap: "nowrap", marginRight: 32 }]}>
            <SelectButton
              itemId="JepxSem_Appliance_Button"
              label={nameOf(appliance.id)}
              onPress={() => onChoose("appliance", index)}
            />
            <BodyText>{i18n.t(adjustType === "stop" ? "SEM_ACTION_To_turn off" : "SEM_ACTION_To")}</BodyText>
          </View>
          <SelectButton
            itemId="JepxSem_AdjustType_Button"
            label={jepxSemAdjustTypeName(adjustType)}
            onPress={() => onChoose("action", index)}
          />
          <TouchableButton
            accessibilityLabel={i18n.t("Remove action")}
            hitSlop={10}
            onPress={() => onChange(withoutAction(automation, index))}
            style={[styles.remove, { backgroundColor: surface.background }]}
          >
            <Icon color={elements.primary.mediumEmphasis} name={IconName.Cross} size={14} />
          </TouchableButton>
        </View>
      ))}
      <TouchableText
        disabled={isFull}
        onPress={() => onChange(withNewAction(automation, airConditioners))}
        style={[styles.line, { alignSelf: "flex-start", minHeight: 44 }]}
      >
        <Icon
          color={isFull ? elements.primary.disabled : elements.link}
          name={IconName.CirclePlus}
          size={24}
        />
        <BodyText tone={isFull ? "disabled" : "link"}>{i18n.t("Add AC")}</BodyText>
      </TouchableText>
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 8 },
  action: { padding: 12, gap: 8, borderWidth: 1, borderRadius: 12 },
  remove: { position: "absolute", top: 8, right: 8, padding: 5, borderRadius: 12 },
});
