/*
 * Shows a clock that runs down to an end time from the store, with a message beside it. The
 * component subtracts its own `now` from that end and gives the remaining seconds to `useTimer`,
 * which supplies the text of the clock and what is left. `now` is read again when the screen gets
 * focus or the app changes its state, which corrects a countdown that has fallen behind. At the
 * end the clock disappears and the final message replaces the first one.
 */
import { useFocusEffect } from '@react-navigation/native';
import { DateFormat } from '@tarvilo/base';
import { FImage, FText } from '@tarvilo/ui-kit';
import { memo, useCallback, useState } from 'react';
import { AppState, StyleSheet, View } from 'react-native';
import { FRenderHTML } from '#/core/components';
import { Color, DP, ImageConst, Utils, useTimer } from '#/core/constants';
import { useAppSelector } from '#/state/store/hooks';

const { tID } = Utils;

/** Countdown to the end of today's prices. */
export function HurryUpTimer() {
  const timeLeft = useAppSelector(({ srpReducer }) => srpReducer.timeLeft ?? 0);
  const initialMsg = useAppSelector(({ srpReducer }) => srpReducer.timerDetails?.initialMsg);
  const finalMsg = useAppSelector(({ srpReducer }) => srpReducer.timerDetails?.finalMsg);
  const [now, setNow] = useState(Date.now);
  // `timeLeft` is a point in time in milliseconds, not a duration. An end at 12:00:00 gives 90
  // seconds at 11:58:30, and an end that has passed, or none at all, gives 0.
  const seconds = Math.max(0, timeLeft - now) / 1000;
  const [clock, left] = useTimer(seconds, DateFormat.COMPLETE_TIME);
  // The countdown may have stopped while another page or another app was open.
  useFocusEffect(
    useCallback(() => {
      // This callback must stay the same between renders. A new one would make the focus effect
      // run again and set the time, which could cause render after render.
      const catchUp = () => setNow(Date.now());
      catchUp();
      const subscription = AppState.addEventListener('change', catchUp);
      return () => subscription.remove();
    }, []),
  );
  // A countdown that starts at 0 shows 0 for a second before it ends.
  const isOver = left <= 0 && left !== seconds;
  // Both texts are optional. With a duration alone, the clock stands by itself while it runs, and
  // nothing is shown once it is over.
  const message = (isOver ? finalMsg : initialMsg) ?? '';

  // Some searches have no timer.
  if (!message && left <= 0) return null;

  return (
    <View testID={tID('container-hurryUpTimer')} style={styles.box}>
      <FImage
        source={ImageConst.totalDiscount()}
        width={DP._20}
        height={DP._20}
        testID={tID('image-hurryUpTimer')}
      />
      <View testID={tID('innerContainer-hurryUpTimer')} style={styles.texts}>
        <Message html={message} />
        {!isOver && (
          <FText type="bold" testID={tID('lable-timer')} style={styles.clock}>
            {` ${clock}`}
          </FText>
        )}
      </View>
    </View>
  );
}

/** Memoised, because the clock beside it renders every second. */
const Message = memo(function Message({ html }: { html: string }) {
  return (
    <View testID={tID('htmlText-hurryUpTimer')} style={styles.message}>
      <FRenderHTML source={{ html }} baseStyle={styles.snippet} />
    </View>
  );
});

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DP._8,
    marginBottom: DP._12,
    padding: DP._12,
    borderRadius: DP._8,
    backgroundColor: Color.WHITE,
  },
  texts: { flex: 1, flexDirection: 'row', alignItems: 'flex-end' },
  message: { flexShrink: 1 },
  snippet: { fontSize: 13 },
  clock: { flexShrink: 0, fontSize: 13 },
});
