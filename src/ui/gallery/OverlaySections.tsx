/*
 * Shows what lies over or beside the content: tabs, messages, sheets, dialogs, a loading overlay
 * and a list that can be reordered. Buttons set a flag per overlay, and each overlay reports its
 * closing back to the same flag, so this component alone decides what is visible. The action sheet
 * differs: it is opened by a call and answers through a callback. The order of the list is also
 * held here and replaced when a drag ends.
 */
import { useState } from "react";
import { View } from "react-native";

import { i18n } from "@/i18n";
import { Button } from "@/ui/buttons";
import { CardModal } from "@/ui/cards/CardModal";
import { CellGroup, CellSeparator, TwoLineCell } from "@/ui/cells";
import { DragHandle, ReorderableList } from "@/ui/lists";
import {
  Balloon,
  Banner,
  HelpSheet,
  LoadingOverlay,
  ModalSheet,
  SheetScrollView,
  SimpleSnackbar,
  TabsBarUnderline,
  TabsHeader,
  useActionSheet,
} from "@/ui/sheets";
import { BodyText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { Section } from "./Section";

/**
 * The names double as row keys in the reorderable list, so they must be unique. Eight rows in a
 * height of 320 leave 40 for each, which makes the list likely to scroll while rows are dragged.
 */
const hubs = ["Kitchen", "Living room", "Bedroom", "Study", "Nursery", "Hall", "Garage", "Attic"];

export function OverlaySections() {
  const { overlay, surface } = useTheme().themeColors;
  // The hook belongs to ActionSheetProvider, which GalleryScreen mounts around the page. Using
  // this component elsewhere needs the same provider above it.
  const { showActionSheetWithOptions } = useActionSheet();
  // Both tab bars share this index, so a press on one moves the other. That works because each has
  // three tabs and 0 to 2 is valid in both.
  const [tab, setTab] = useState(0);
  // The close button and the Save button of the sheet both end in setting this to false. Without
  // that the sheet would stay open, as its visibility comes from here.
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const [isHelpOpen, setIsHelpOpen] = useState(false);
  const [isCardOpen, setIsCardOpen] = useState(false);
  const [isBusy, setIsBusy] = useState(false);
  // Holds the caption picked last in the action sheet and is shown in the label of the button that
  // opens it.
  const [chosen, setChosen] = useState("");
  // Starts as the module's list and is replaced by the order that onDragEnd hands over. The
  // constant itself serves only as the first value, so a new visit to the page begins with the
  // original order.
  const [order, setOrder] = useState(hubs);

  // The captions are translated at the moment of the press, and the callback reads the same array
  // that the sheet was given.
  const openActions = () => {
    const options = [i18n.t("Edit"), i18n.t("Delete"), i18n.t("Cancel")];
    // The two button indexes refer to positions in options and must move with them: 1 is Delete
    // and 2 is Cancel. Picking Delete calls back with 1 and stores its caption. A callback without
    // an index falls back to 2, so it counts as Cancel.
    showActionSheetWithOptions(
      { title: "Kitchen light", options, cancelButtonIndex: 2, destructiveButtonIndex: 1 },
      (index = 2) => setChosen(options[index] ?? ""),
    );
  };
  const beBusy = () => {
    setIsBusy(true);
    // Nothing else clears the flag, so this timer is what takes the overlay away, 1.5 seconds
    // after the press.
    setTimeout(() => setIsBusy(false), 1500);
  };

  // ModalSheet has its own button for beBusy, which lets the overlay be tried while a sheet is
  // open. In the reorderable list the row's remaining props are passed on to DragHandle, and a
  // dragged row gets a background and loses its separator.
  return (
    <>
      <Section title="Tabs">
        <TabsBarUnderline isInsideContainer onPress={setTab} selected={tab} tabs={["day", "week", "month"]} />
        <TabsHeader
          baseStyle={{}}
          compactStyle={{}}
          onPress={setTab}
          selected={tab}
          showSelectedIcon
          tabs={["Day", "Week", "Month"]}
        />
      </Section>
      <Section title="Messages">
        <Banner
          bannerComponent={
            <View style={{ flex: 1, justifyContent: "center", paddingLeft: 16 }}>
              <BodyText>Banner</BodyText>
            </View>
          }
          flexDirection="row"
          height={72}
          onPress={() => {}}
          rightElement={<BodyText>›</BodyText>}
          underlayColor={surface.pressed}
        />
        {(["success", "warn", "error"] as const).map((severity) => (
          <SimpleSnackbar key={severity} message={`The ${severity} message`} open severity={severity} />
        ))}
        <View style={{ height: 72 }}>
          <Balloon arrowPosition="top" left={0} text="A hint that is shown once" top={12} width={140} />
          <Balloon arrowPosition="left" left={160} text="Another" top={12} width={100} />
        </View>
      </Section>
      <Section title="Sheets">
        <Button label="ModalSheet" onPress={() => setIsSheetOpen(true)} outlined />
        <Button label="HelpSheet" onPress={() => setIsHelpOpen(true)} outlined />
        <Button label="CardModal" onPress={() => setIsCardOpen(true)} outlined />
        <Button label={`Action sheet ${chosen}`} onPress={openActions} outlined />
        <Button label="LoadingOverlay" onPress={beBusy} outlined />
        <ModalSheet
          isModalVisible={isSheetOpen}
          mobileModalHeight="60%"
          modalContainer={
            <SheetScrollView contentContainerStyle={{ padding: 16 }}>
              <Button label="LoadingOverlay" onPress={beBusy} />
            </SheetScrollView>
          }
          modalRightButtonTitle={i18n.t("Save")}
          modalTitle="Operation mode"
          onClosePressed={() => setIsSheetOpen(false)}
          onRightButtonPressed={() => setIsSheetOpen(false)}
        />
        <HelpSheet isVisible={isHelpOpen} onClose={() => setIsHelpOpen(false)} title="HelpSheet">
          An explanation of what stands on the screen below.
        </HelpSheet>
        <CardModal
          label="CardModal"
          margin={32}
          onRequestClose={() => setIsCardOpen(false)}
          visible={isCardOpen}
          width={400}
        >
          <View style={{ padding: 16, gap: 16 }}>
            <BodyText>A card above everything else</BodyText>
            <Button label={i18n.t("Close")} onPress={() => setIsCardOpen(false)} />
          </View>
        </CardModal>
        <LoadingOverlay visible={isBusy} />
      </Section>
      <Section title="ReorderableList">
        <CellGroup>
          <ReorderableList
            data={order}
            keyExtractor={(hub) => hub}
            onDragEnd={setOrder}
            renderItem={({ item, ...row }) => (
              <View style={row.isActive && { borderRadius: 16, backgroundColor: overlay.overlay100 }}>
                <TwoLineCell
                  description="4.2.1"
                  label={item}
                  rightElement={<DragHandle {...row} rowName={item} />}
                />
                {!row.isActive && <CellSeparator />}
              </View>
            )}
            style={{ height: 320 }}
          />
        </CellGroup>
      </Section>
    </>
  );
}
