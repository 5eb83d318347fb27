import { type ReactNode, useState } from "react";
import { View } from "react-native";

import { i18n, type TextKey } from "@/i18n";
import { CellGroup, CellTitle } from "@/ui/cells";
import { HelpSheet } from "@/ui/sheets";
import { BodyText, HeadlineText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

/** A note is one section of an explanation. */
export type Note = { title: TextKey; paragraphs: TextKey[] }[];

interface TitledGroupProps {
  title: string;
  /** An info button beside the title opens the note. */
  note?: Note;
  /** This label tells the note's button from the others on its screen. */
  noteLabel?: string;
  children: ReactNode;
}

/** This group of cells has its title inside its box. */
export function TitledGroup({ title, note, noteLabel, children }: TitledGroupProps) {
  const { roundRect } = useTheme().themeCellStyle;
  const [isExplained, setIsExplained] = useState(false);
  return (
    <View style={roundRect}>
      <CellTitle
        iconAccessibilityLabel={noteLabel}
        onPress={note && (() => setIsExplained(true))}
        title={title}
      />
      <CellGroup>{children}</CellGroup>
      {note && (
        <HelpSheet isVisible={isExplained} mobileModalHeight="60%" onClose={() => setIsExplained(false)}>
          {note.map(({ title: heading, paragraphs }) => (
            <View key={heading} style={{ marginBottom: 8, gap: 12 }}>
              <HeadlineText>{i18n.t(heading)}</HeadlineText>
              {paragraphs.map((paragraph) => (
                <BodyText key={paragraph}>{i18n.t(paragraph)}</BodyText>
              ))}
            </View>
          ))}
        </HelpSheet>
      )}
    </View>
  );
}
