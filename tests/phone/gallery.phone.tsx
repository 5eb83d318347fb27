import { render } from "@testing-library/react-native/pure";

import { GalleryScreen } from "@/ui/gallery/GalleryScreen";

import { press, until } from "./support";

/** Every control of the kit is drawn once. The faults that `support/` looks for would fail this test. */
it("draws the whole kit without what a phone throws on, drops or keeps silent", async () => {
  render(<GalleryScreen />);
  for (const page of ["Buttons", "Cells", "Values", "Sheets", "Looks"]) {
    await press(page, "tab");
    let looks = 0;
    await until(() => (looks += 1) > 3);
  }
});
