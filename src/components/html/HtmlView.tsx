import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { openAddress } from '@/platform/openAddress';

import { Text } from '../Text';
import { HtmlImage } from './HtmlImage';
import type { TextBlock, TextRun } from './htmlBlocks';
import { htmlBlocks } from './htmlBlocks';

interface HtmlViewProps {
  html: string;
  /** No picture is wider; the window's width unless told otherwise. */
  imagesMaxWidth?: number;
}

/** A rich text of the services, as native texts and pictures. */
export function HtmlView({ html, imagesMaxWidth }: HtmlViewProps) {
  const { width } = useWindowDimensions();
  return (
    <View style={styles.blocks}>
      {htmlBlocks(html).map((block, index) =>
        'uri' in block ? (
          <HtmlImage key={index} {...block} maxWidth={imagesMaxWidth ?? width} />
        ) : (
          <Paragraph key={index} {...block} />
        ),
      )}
    </View>
  );
}

const headingSizes = [24, FontSizes.h20, FontSizes.h18, FontSizes.medium];

function Paragraph({ runs, heading, bullet, depth }: TextBlock) {
  const size = heading ? (headingSizes[heading - 1] ?? FontSizes.medium) : FontSizes.medium;
  return (
    <View style={[styles.paragraph, { paddingLeft: Math.max(0, depth - 1) * 16 }]}>
      {bullet ? <Text size={size}>{bullet}</Text> : null}
      <Text selectable role={heading ? 'heading' : undefined} size={size} style={styles.text}>
        {runs.map((run, index) => (
          <Run key={index} {...run} />
        ))}
      </Text>
    </View>
  );
}

function Run({ text, isBold, isItalic, isUnderlined, isStruck, link }: TextRun) {
  const isLined = isUnderlined || link !== undefined;
  return (
    <Text
      role={link ? 'link' : undefined}
      onPress={link ? () => openAddress(link) : undefined}
      face={isBold ? 'bold' : isItalic ? 'lightItalic' : undefined}
      color={link ? Colors.blue : undefined}
      style={{
        textDecorationLine: isStruck
          ? isLined
            ? 'underline line-through'
            : 'line-through'
          : isLined
            ? 'underline'
            : 'none',
      }}
    >
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: 12 },
  paragraph: { flexDirection: 'row', gap: 8 },
  text: { flex: 1 },
});
