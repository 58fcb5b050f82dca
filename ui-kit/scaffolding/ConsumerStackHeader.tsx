/*
 * Draws the top bar of a screen in the colours of the current theme: back button, title, and
 * optional views beside the title and at the right. The props that it does not use itself go on to
 * `BackButton`. Layout comes from `headerLayout`, the theme adds colours, and the caller's styles
 * come last, so they win.
 */
import { type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { FText } from '../text/FText';
import { Color } from '../theme/color';
import { DarkColor } from '../theme/darkColor';
import { getThemeColor, useStyles } from '../theme/scheme';
import { tID } from '../utils/testId';
import { BackButton, type BackButtonProps } from './BackButton';
import { headerLayout } from './headerLayout';

/**
 * `iconTestID` is left out because the header sets its own.
 */
export interface ConsumerStackHeaderProps extends Omit<BackButtonProps, 'iconTestID'> {
  title?: string;
  /** Content next to the title. */
  leftView?: ReactNode;
  rightView?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export function ConsumerStackHeader({
  title,
  leftView,
  rightView,
  containerStyle,
  textStyle,
  ...back
}: ConsumerStackHeaderProps) {
  // The title element is rendered even without a title, so `leftView` still has its place. It then
  // drops the heading role and level, so that screen readers do not announce an empty heading.
  const { Styles } = useStyles(getStyles);
  return (
    <View style={[headerLayout.bar, Styles.bar, containerStyle]}>
      <BackButton {...back} iconTestID={tID('button-goBack')} />
      <View style={[headerLayout.titleBlock, Styles.titleBlock]}>
        <FText
          type="medium"
          role={title ? 'heading' : undefined}
          aria-level={title ? 1 : undefined}
          numberOfLines={1}
          style={[headerLayout.title, Styles.title, textStyle]}
          testID={tID('label-screenHeader')}
        >
          {title}
        </FText>
        {leftView}
      </View>
      {rightView}
    </View>
  );
}

/**
 * Takes the theme as an argument, because a sheet built once for the module could not follow a
 * change of theme.
 */
const getStyles = (theme: string) =>
  StyleSheet.create({
    bar: {
      backgroundColor: getThemeColor(DarkColor.PRIMARY_BACKGROUND, Color.TWILIGHT_BLUE, theme),
    },
    titleBlock: { flexDirection: 'row', alignItems: 'center' },
    // A long title shrinks, so that the view next to it stays visible.
    title: { flexShrink: 1, color: getThemeColor(DarkColor.PRIMARY_TEXT, Color.WHITE, theme) },
  });
