import { render } from "@testing-library/react-native/pure";
import { Image, Switch, Text, View } from "react-native";

import { os, until } from "./support";
import { faults } from "./support/faults";
import { findUnannounced } from "./support/heard";

it("notices what the test renderer bears and a phone doesn't", async () => {
  const count: number = 0;
  render(
    <View role={"listbox" as "list"}>
      {count && <Text>{count} unread</Text>}
      <Image source={{ uri: "https://pictures.example/house.svg" }} />
    </View>,
  );
  await until(() => faults.size === 3, "three faults");
  expect([...faults]).toEqual([
    expect.stringContaining('"0" stands outside'),
    expect.stringContaining("listbox"),
    expect.stringContaining("house.svg"),
  ]);
  faults.clear();
});

it("notices what a browser's screen reader says and a phone's doesn't", async () => {
  const pressed: object = { "aria-pressed": true };
  render(
    <>
      <Switch aria-label="Notification" value />
      <View accessible role="button" />
      <View accessible aria-label="Eco" role="button" {...pressed} />
      <View accessible aria-label="Level" aria-valuenow={8} role="slider" />
      <View accessible aria-label="Level" accessibilityRole="adjustable" aria-valuenow={8} />
      <View accessible aria-label="Monday" role="checkbox" />
      <View role="status">
        <Text>Unlocked</Text>
      </View>
      <View aria-label="Offline" role="img" />
    </>,
  );
  const expected = [
    "aria-label doesn't reach the phone",
    "has no name",
    "aria-pressed doesn't reach the phone",
    "can't adjust it",
    "a percentage",
    "whether it is checked",
    ...(os === "ios" ? ["passes over"] : []),
  ];
  await until(() => faults.size >= expected.length, "the faults");
  expect([...faults]).toEqual(expected.map((fault) => expect.stringContaining(fault)));
  faults.clear();
  expect(findUnannounced()).toEqual(['Nobody announces "Unlocked"']);
});
