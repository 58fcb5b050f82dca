/*
 * Renders the frame of a filter and coordinates its sections without holding their choices in
 * state. Sections receive `register` through `SheetContext` and are stored in a map under their
 * names. Clearing, applying and scrolling all go through the handles in that map, so a section
 * that is not registered takes no part in them.
 */
import { useImperativeHandle, useCallback, useRef, type PropsWithChildren, type Ref } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';
import { RoundButton } from '../../corporate/buttons';
import { SheetScrollView } from '../../corporate/sheetLists';
import { TitleRow } from '../../corporate/TitleRow';
import { Separator } from '../../separators/Separator';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { useDialogBoxStyle } from '../../utils/layout';
import { SheetContext, type Section } from './sections';

export interface FilterSheetHandle {
  /** Scrolls to a section and shows all its options. */
  scrollToSection: (name: string) => void;
  flashScrollIndicators: () => void;
}

interface FilterSheetProps<Data> extends PropsWithChildren {
  ref?: Ref<FilterSheetHandle>;
  /** Called with the data of all visible sections. Each key is the name of a section. */
  onApply: (chosen: Data) => void;
}

/** The sections of a filter, with a heading and a button. Each section keeps the user's choice. */
export function FilterSheet<Data>({ ref, onApply, children }: FilterSheetProps<Data>) {
  const boxStyle = useDialogBoxStyle(0.6);
  const scroll = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  // A ref and not state, because registering a section must not render the sheet again. Names have
  // to be unique: a second section with the same name replaces the first.
  const sections = useRef(new Map<string, Section>());

  // The stable identity keeps the context value unchanged between renders, so the sheet does not
  // make the sections register again. The returned function removes the section's entry.
  const register = useCallback((name: string, section: Section) => {
    sections.current.set(name, section);
    return () => void sections.current.delete(name);
  }, []);

  useImperativeHandle(ref, () => ({
    scrollToSection(name) {
      const section = sections.current.get(name);
      // Expands the list first, if the section offers `showAll`, so that the section scrolled to
      // does not keep options hidden.
      section?.handle.showAll?.();
      if (!content.current) return;
      // Measures against the content view and not the screen, so `y` is directly the scroll
      // offset. A section that starts 420 points below the top of the content scrolls to 420,
      // however far the user has scrolled already.
      section?.view.current?.measureLayout(content.current, (_, y) =>
        scroll.current?.scrollTo({ y, animated: true }),
      );
    },
    flashScrollIndicators: () => scroll.current?.flashScrollIndicators(),
  }));

  // Sections without a `clearAll` handler keep their value, for example a switch with
  // `staysWhenCleared`.
  const clearAll = () => sections.current.forEach(({ handle }) => handle.clearAll?.());

  function apply() {
    // Reads `data` at the moment of the press, which matters for the price section, whose getter
    // asks the slider for its current values. Sections named `stop` and `showOOP` produce an
    // object with just these two keys. The cast is not checked at run time, so section names must
    // match the keys of `Data`.
    const chosen = [...sections.current].map(([name, { handle }]) => [name, handle.data]);
    onApply(Object.fromEntries(chosen) as Data);
  }

  return (
    <View style={styles.sheet}>
      <TitleRow
        title={Strings.filters}
        end={Strings.clearAll}
        onEndPress={clearAll}
        hitSlop={8}
        style={styles.heading}
      />
      <Separator />
      <SheetScrollView ref={scroll} bounces={false} style={boxStyle}>
        <View ref={content}>
          <SheetContext value={register}>{children}</SheetContext>
        </View>
      </SheetScrollView>
      <RoundButton label={Strings.apply} onPress={apply} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { padding: 16, backgroundColor: Color.WHITE },
  heading: { marginBottom: 16 },
  button: { marginTop: 16 },
});
