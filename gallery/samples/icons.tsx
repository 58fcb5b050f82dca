/*
 * Builds two gallery entries that show the whole glyph set and the whole icon set, each in a grid
 * of named cells. The grids read the sets' own keys, so a new glyph or icon appears without a
 * change here. Further rows vary the size, colour, stroke width and disabled state of a few icons.
 */
import { FText, Glyph, type GlyphName } from '@tarvilo/ui-kit';
import { type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { glyphs } from '../../ui-kit/consumer-app/glyphs';
import { Icons } from '../../ui-kit/icons';
import { type Icon } from '../../ui-kit/icons/icon';
import { Color } from '../../ui-kit/theme/color';
import { type Samples } from '../sample';
import { State } from '../State';

/**
 * These icons get a dark tile behind them. They are found by comparing component references, so
 * the entries must be the very components held in Icons.
 */
const white: Icon[] = [Icons.PlusCircle, Icons.ZooomIn];

export const icons: Samples = {
  // Object.keys is typed as returning plain strings, so the cast restores the names that Glyph
  // accepts.
  Glyph: () => (
    <State name="The whole set">
      <View style={styles.sheet}>
        {(Object.keys(glyphs) as GlyphName[]).map((name) => (
          <Cell key={name} name={name}>
            <Glyph name={name} size={24} color={Color.DARK} />
          </Cell>
        ))}
      </View>
    </State>
  ),
  // In the colour row, Calendar is coloured by its stroke and RatingStar by its fill. Index keys
  // are enough for the badges, whose order is fixed.
  Icons: () => (
    <>
      <State name="The whole set">
        <View style={styles.sheet}>
          {Object.entries<Icon>(Icons).map(([name, Icon]) => (
            <Cell key={name} name={name} isDark={white.includes(Icon)}>
              <Icon />
            </Cell>
          ))}
        </View>
      </State>
      <State name="Sizes from 12 to 48">
        <Row>
          {[12, 16, 24, 32, 48].map((size) => (
            <Icons.Reschedule key={size} width={size} height={size} />
          ))}
        </Row>
      </State>
      <State name="Colours">
        <Row>
          {[Color.DARK, Color.DODGER_BLUE, Color.DARK_SEA_FOAM, Color.PASTEL_RED].map((color) => (
            <Row key={color}>
              <Icons.Calendar stroke={color} />
              <Icons.RatingStar fill={color} />
            </Row>
          ))}
        </Row>
      </State>
      <State name="Stroke widths">
        <Row>
          {[1, 1.5, 2].map((width) => (
            <Icons.Trash key={width} strokeWidth={width} />
          ))}
        </Row>
      </State>
      <State name="Disabled">
        <Row>
          {[Icons.Hotel, Icons.Flight, Icons.Train, Icons.Cab, Icons.Bus].map((Badge, index) => (
            <Badge key={index} disabled />
          ))}
        </Row>
      </State>
    </>
  ),
};

interface CellProps extends PropsWithChildren {
  name: string;
  /**
   * Left out for glyphs, which are drawn in the dark colour and would vanish on a dark tile.
   */
  isDark?: boolean;
}

/**
 * When isDark is false or undefined, the style array holds that value, and React Native skips it.
 */
const Cell = ({ name, isDark, children }: CellProps) => (
  <View style={styles.cell}>
    <View style={[styles.icon, isDark && styles.dark]}>{children}</View>
    <FText style={styles.name}>{name}</FText>
  </View>
);

const Row = ({ children }: PropsWithChildren) => <View style={styles.row}>{children}</View>;

/**
 * A cell width of 33% puts three cells in a line, with 1% left over. The icon box has a fixed
 * height but just a minimum width, so a wide icon can widen it.
 */
const styles = StyleSheet.create({
  sheet: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  cell: { width: '33%', alignItems: 'center', gap: 4 },
  icon: { height: 36, minWidth: 36, alignItems: 'center', justifyContent: 'center' },
  dark: { backgroundColor: Color.DARK, borderRadius: 8 },
  name: { fontSize: 10, color: Color.BATTLESHIP_GREY_TWO, textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
