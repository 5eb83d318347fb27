import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type TextProps, View, type ViewStyle } from "react-native";

import { BodyText, Caption2Text, DescriptionText, type TextView } from "@/ui/text";
import { ONE_LINE_CELL_HEIGHT, THREE_LINE_CELL_HEIGHT, TWO_LINE_CELL_HEIGHT } from "@/ui/theme";

interface LineCellProps {
  labelEllipsizeMode?: TextProps["ellipsizeMode"];
  labelColor?: string;
  isDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
  leftElement?: ReactNode;
  rightElement?: ReactNode;
  /** With this, a long right text breaks into lines before the label does. */
  keepsLabel?: boolean;
}

export interface OneLineCellProps extends LineCellProps {
  /** A string is styled as a label, while an element is rendered unchanged. */
  label?: ReactNode;
}

export interface TwoLineCellProps extends LineCellProps {
  label?: string;
  description?: ReactNode;
}

interface ThreeLineCellProps extends TwoLineCellProps {
  thirdLine?: ReactNode;
}

interface RowProps extends Pick<LineCellProps, "leftElement" | "rightElement" | "keepsLabel" | "style"> {
  height: number;
  leftSize: number;
  leftGap: number;
  children: ReactNode;
}

const Row = ({
  height,
  leftSize,
  leftGap,
  leftElement,
  rightElement,
  keepsLabel,
  style,
  children,
}: RowProps) => (
  <View
    style={[
      {
        flexDirection: "row",
        alignItems: "center",
        minHeight: height,
        paddingHorizontal: 16,
        // The padding shows only where a text has taken more lines than the row was made for.
        paddingVertical: height > ONE_LINE_CELL_HEIGHT ? 12 : 8,
      },
      style,
    ]}
  >
    {leftElement && (
      <View style={{ width: leftSize, height: leftSize, marginRight: leftGap, justifyContent: "center" }}>
        {leftElement}
      </View>
    )}
    <View
      style={[keepsLabel ? styles.keptLabel : styles.labels, rightElement ? { marginRight: 8 } : undefined]}
    >
      {children}
    </View>
    {rightElement && <View style={styles.right}>{rightElement}</View>}
  </View>
);

function Label({ label, labelEllipsizeMode, labelColor, isDisabled }: OneLineCellProps) {
  return (
    <BodyText
      ellipsizeMode={labelEllipsizeMode}
      // A label with an ellipsize mode is a name or an address, so it stays on one line.
      numberOfLines={labelEllipsizeMode ? 1 : 3}
      style={labelColor && !isDisabled ? { color: labelColor } : undefined}
      tone={isDisabled ? "disabled" : "primary"}
    >
      {label}
    </BodyText>
  );
}

interface LowerLineProps {
  textView: TextView;
  isDisabled?: boolean;
  children: ReactNode;
}

function LowerLine({ textView: TextElement, isDisabled, children }: LowerLineProps) {
  if (typeof children !== "string") return children;
  if (!children) return null;
  return (
    <TextElement style={{ textAlign: "left" }} tone={isDisabled ? "disabled" : "secondary"}>
      {children}
    </TextElement>
  );
}

export const OneLineCell = ({ label, ...props }: OneLineCellProps) => (
  <Row {...props} height={ONE_LINE_CELL_HEIGHT} leftGap={16} leftSize={24}>
    {typeof label === "string" ? <Label {...props} label={label} /> : label}
  </Row>
);

export const TwoLineCell = ({ description, ...props }: TwoLineCellProps) => (
  <Row {...props} height={TWO_LINE_CELL_HEIGHT} leftGap={8} leftSize={40}>
    <Label {...props} />
    <LowerLine isDisabled={props.isDisabled} textView={DescriptionText}>
      {description}
    </LowerLine>
  </Row>
);

export const ThreeLineCell = ({ description, thirdLine, ...props }: ThreeLineCellProps) => (
  <Row {...props} height={THREE_LINE_CELL_HEIGHT} leftGap={8} leftSize={40}>
    <Label {...props} />
    <LowerLine isDisabled={props.isDisabled} textView={DescriptionText}>
      {description}
    </LowerLine>
    {thirdLine && (
      <View style={typeof thirdLine !== "string" && { marginTop: 8 }}>
        <LowerLine isDisabled={props.isDisabled} textView={Caption2Text}>
          {thirdLine}
        </LowerLine>
      </View>
    )}
  </Row>
);

const styles = StyleSheet.create({
  // Long right elements leave room for a word of the label.
  labels: { flex: 1, minWidth: 64, justifyContent: "center" },
  keptLabel: { flexShrink: 0, maxWidth: "50%", justifyContent: "center" },
  right: { flexShrink: 1, marginLeft: "auto", alignItems: "center", justifyContent: "center" },
});
