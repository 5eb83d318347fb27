import { Modal } from "react-native";

import type { TopLayerFacility } from "./contract";

export const TopLayer: TopLayerFacility = ({ label, children }) => (
  <Modal animationType="fade" aria-label={label} transparent visible>
    {children}
  </Modal>
);
