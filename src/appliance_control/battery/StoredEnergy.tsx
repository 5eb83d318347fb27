import { LargeTitleBoldText, Title2Text } from "@/ui/text";

export const StoredEnergy = ({ kWh }: { kWh: string }) => (
  <LargeTitleBoldText style={{ fontSize: 44, lineHeight: 52 }}>
    {kWh}
    <Title2Text style={{ fontWeight: "normal" }}> kWh</Title2Text>
  </LargeTitleBoldText>
);
