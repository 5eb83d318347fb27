import { type ReactNode, useEffect, useState } from "react";
import { View } from "react-native";

import { logEvent, makeAmazonReviewModalParameter, type ReviewMoment } from "@/api/analytics";
import { logFailure } from "@/api/errors";
import { Linking } from "@/api/links";
import { ReviewPicture } from "@/assets/pictures";
import { i18n, type TextKey } from "@/i18n";
import { GlobalNav } from "@/navigation/globalNav";
import { usePartner } from "@/store/selectors";
import { Button, OutlinedButton } from "@/ui/buttons";
import { CardModal } from "@/ui/cards/CardModal";
import { CalloutBoldText, CalloutText, HeadlineText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

interface AmazonReviewModalProps {
  when: ReviewMoment;
  visible: boolean;
  /** The link leads to the review page of the hub's model. */
  link: string;
  onPressClose: () => void;
}

const titles: Record<ReviewMoment, TextKey> = {
  setup_finished: "Did the appliance linking go well?",
  alexa_linking_finished: "Did the Amazon Alexa linking go well?",
};

const getMessage = (when: ReviewMoment) => ({
  title: i18n.t(titles[when]),
  body: i18n.tt("Would you like to write an {{amazon}} review about your experience with Ovra so far?", {
    amazon: <CalloutBoldText>Amazon</CalloutBoldText>,
  }),
  punchLine: i18n.t("We look forward to hearing from you."),
});

const warn = logFailure("review card:", "warn");

/** The event's only parameter has the same name as the event. */
const log = (name: string, value: string) => logEvent({ name, parameters: { [name]: value } }).catch(warn);

export function AmazonReviewModal({ when, visible, link, onPressClose }: AmazonReviewModalProps) {
  return (
    <CardModal
      label={getMessage(when).title}
      margin={32}
      onRequestClose={onPressClose}
      visible={visible}
      width={328}
    >
      <ReviewView link={link} onPressClose={onPressClose} when={when} />
    </CardModal>
  );
}

function ReviewView({ when, link, onPressClose }: Omit<AmazonReviewModalProps, "visible">) {
  const [isThanked, setIsThanked] = useState(false);
  const { currentTheme, themeColors } = useTheme();
  const partner = usePartner();
  // This view is rendered only once the card appears, which can be later than it was asked to.
  useEffect(() => {
    void log("amazon_review_modal_appeared", makeAmazonReviewModalParameter(when, currentTheme));
  }, [when, currentTheme]);
  if (isThanked) return <AcknowledgementsView onPressClose={onPressClose} />;

  const write = () => {
    void log("amazon_review_modal_goto_review_page", makeAmazonReviewModalParameter(when, currentTheme));
    Linking.openURL(link, {
      SCREEN_NAME: GlobalNav.getCurrentRouteName(),
      ITEM_ID: "AmazonReviewModalLink",
      PARTNER: partner,
    }).catch(warn);
    setIsThanked(true);
  };

  const { title, body, punchLine } = getMessage(when);
  return (
    <Page
      footer={
        <>
          <Button itemId="AmazonReview_WriteReview_Button" label={i18n.t("Write a review")} onPress={write} />
          <OutlinedButton
            itemId="AmazonReview_MaybeNextTime_Button"
            label={i18n.t("Maybe next time")}
            onPress={onPressClose}
            style={{ backgroundColor: themeColors.surface.default }}
          />
        </>
      }
      picture={
        <View style={{ aspectRatio: 67 / 30, marginBottom: 32 }}>
          <ReviewPicture height="100%" width="100%" />
        </View>
      }
      title={title}
    >
      <BodyLine>{body}</BodyLine>
      <BodyLine>{punchLine}</BodyLine>
    </Page>
  );
}

function AcknowledgementsView({ onPressClose }: Pick<AmazonReviewModalProps, "onPressClose">) {
  const { currentTheme, themeColors, themeCellStyle } = useTheme();
  const { blue, sand } = themeColors.brand;
  return (
    <Page
      footer={
        <View
          style={[
            themeCellStyle.roundRect,
            { backgroundColor: currentTheme === "light" ? blue.blue900 : sand.sand100 },
          ]}
        >
          <Button itemId="AmazonReview_Close_Button" label={i18n.t("Close")} onPress={onPressClose} />
        </View>
      }
      title={i18n.t("Thank you for the review")}
    >
      <BodyLine>{i18n.t("Enjoy your Ovra!")}</BodyLine>
    </Page>
  );
}

interface PageProps {
  picture?: ReactNode;
  title: string;
  footer: ReactNode;
  children: ReactNode;
}

function Page({ picture, title, footer, children }: PageProps) {
  return (
    <View style={{ paddingTop: 32, paddingHorizontal: 24 }}>
      {picture}
      <HeadlineText style={{ marginBottom: 8 }}>{title}</HeadlineText>
      <View style={{ marginVertical: 8, gap: 8 }}>{children}</View>
      <View style={{ marginVertical: 32, gap: 12 }}>{footer}</View>
    </View>
  );
}

const BodyLine = ({ children }: { children: ReactNode }) => <CalloutText>{children}</CalloutText>;
