import type { ReactNode } from 'react';
import { Fragment } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { Collapsible } from './Collapsible';

interface ExpandableListProps<Section, Header extends keyof Section, Members extends keyof Section, Row> {
  dataSource: readonly Section[];
  /** The field of a section that holds its title. */
  headerKey: Header;
  /** The field of a section that holds its rows. */
  memberKey: Members;
  renderRow: (row: Row, index: number, section: number) => ReactNode;
  renderSectionHeaderX: (header: Section[Header], section: number, isOpen: boolean) => ReactNode;
  /** The sections that are open at first. */
  openOptions?: readonly number[];
  /** How many rows a closed section still shows. */
  rowNumberCloseMode?: number;
  styleRow?: StyleProp<ViewStyle>;
  headerOnPress?: (section: number) => void;
}

/** Sections that open and close, for lists short enough to be drawn whole. */
export const ExpandableList = <
  Section extends Record<Members, readonly Row[]>,
  Header extends keyof Section,
  Members extends keyof Section,
  Row = Section[Members][number],
>({
  dataSource,
  headerKey,
  memberKey,
  renderRow,
  renderSectionHeaderX,
  openOptions = [],
  rowNumberCloseMode = 0,
  styleRow,
  headerOnPress,
}: ExpandableListProps<Section, Header, Members, Row>) =>
  dataSource.map((section, position) => (
    <Collapsible
      key={position}
      startsOpen={openOptions.includes(position)}
      onToggle={() => headerOnPress?.(position)}
      renderHeader={(isOpen) => renderSectionHeaderX(section[headerKey], position, isOpen)}
      renderBody={(isOpen) => (
        <View style={styleRow}>
          {section[memberKey].slice(0, isOpen ? undefined : rowNumberCloseMode).map((row, index) => (
            <Fragment key={index}>{renderRow(row, index, position)}</Fragment>
          ))}
        </View>
      )}
    />
  ));
