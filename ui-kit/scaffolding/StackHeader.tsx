/*
 * Draws a top bar in fixed colours, with a back button, a title block and an optional view at the
 * right. The title controls the whole block: without it, the subtitle is not shown either. The
 * remaining props go on to `BackButton`, and `containerStyle` comes last, so it can override the
 * bar and its shadow.
 */
import { isValidElement, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { FText } from '../text/FText';
import { Color } from '../theme/color';
import { shadowObj } from '../utils/layout';
import { BackButton, type BackButtonProps } from './BackButton';
import { headerLayout } from './headerLayout';

export interface StackHeaderProps extends Omit<BackButtonProps, 'iconTestID'> {
  title?: string;
  /**
   * A string gets one line in the small header style. An element is rendered as it is and must
   * bring its own style.
   */
  subTitle?: string | ReactElement;
  rightView?: ReactNode;
  /**
   * Also raises `zIndex` from 0 to 1, so that a later sibling at 0 does not cover the shadow.
   */
  shadowVisible?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Applies to the title, not to the subtitle.
   */
  textStyle?: StyleProp<TextStyle>;
}

export function StackHeader({
  title,
  subTitle,
  rightView,
  shadowVisible,
  containerStyle,
  textStyle,
  ...back
}: StackHeaderProps) {
  return (
    <View style={[headerLayout.bar, styles.bar, shadowVisible && styles.raised, containerStyle]}>
      <BackButton {...back} />
      {!!title && (
        <View style={headerLayout.titleBlock}>
          <FText
            type="medium"
            role="heading"
            aria-level={1}
            numberOfLines={1}
            style={[headerLayout.title, styles.text, textStyle]}
          >
            {title}
          </FText>
          {isValidElement(subTitle) && subTitle}
          {!!subTitle && typeof subTitle === 'string' && (
            <FText numberOfLines={1} style={[styles.subTitle, styles.text]}>
              {subTitle}
            </FText>
          )}
        </View>
      )}
      {rightView}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: Color.TWILIGHT_BLUE, zIndex: 0 },
  raised: { ...shadowObj, zIndex: 1 },
  text: { color: Color.WHITE },
  subTitle: { marginTop: 4, fontSize: 12 },
});
