import { render } from "@testing-library/react-native/pure";
import { Image, Text, View } from "react-native";

import { told } from "./support";
import { faults } from "./support/faults";

it("notices what the test renderer bears and a phone doesn't", async () => {
  const count: number = 0;
  render(
    <View role={"listbox" as "list"}>
      {count && <Text>{count} unread</Text>}
      <Image source={{ uri: "https://pictures.example/house.svg" }} />
      <Text>Sound</Text>
    </View>,
  );
  await told("Sound");
  expect([...faults]).toEqual([
    expect.stringContaining('"0" stands outside'),
    expect.stringContaining("listbox"),
    expect.stringContaining("house.svg"),
  ]);
  faults.clear();
});
