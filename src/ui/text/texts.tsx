import { Text, type TextProps } from "react-native";

import { plainFont } from "@/platform/fonts";

import { typeScale } from "./typeScale";

export type TextView = (props: TextProps) => React.JSX.Element;

/** Of a fixed size, whatever the phone is set to; the caller's style comes last and wins. */
const textView =
  (name: keyof typeof typeScale): TextView =>
  ({ style, ...props }) => (
    <Text allowFontScaling={false} {...props} style={[plainFont, typeScale[name], style]} />
  );

export const ExtraLargeText = textView("extraLarge");
export const LargeTitleText = textView("largeTitle");
export const LargeTitleBoldText = textView("largeTitleBold");
export const Title1Text = textView("title1");
export const Title1BoldText = textView("title1Bold");
export const Title2Text = textView("title2");
export const Title2BoldText = textView("title2Bold");
export const Title3Text = textView("title3");
export const Title3BoldText = textView("title3Bold");
export const HeaderTitleText = textView("headerTitle");
export const HeadlineText = textView("headline");
export const BodyText = textView("body");
export const BodyBoldText = textView("bodyBold");
export const CalloutText = textView("callout");
export const CalloutBoldText = textView("calloutBold");
export const SubheadlineText = textView("subheadline");
export const SubheadlineBoldText = textView("subheadlineBold");
export const DescriptionText = textView("description");
export const DescriptionBoldText = textView("descriptionBold");
export const Caption1Text = textView("caption1");
export const Caption1BoldText = textView("caption1Bold");
export const Caption2Text = textView("caption2");
export const Caption2BoldText = textView("caption2Bold");
export const Caption3Text = textView("caption3");
