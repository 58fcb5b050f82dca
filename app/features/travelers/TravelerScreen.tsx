/*
 * Puts the traveller list under a titled header, without `picking`.
 */
import { SafeAreaWrapper } from '#/core/components';
import { Strings } from '#/core/constants';
import TravelerList from './TravelerList';

export default function TravelerScreen() {
  return (
    <SafeAreaWrapper headerTitle={Strings.TRAVELER_SCREEN.HEADER_TITLE}>
      <TravelerList />
    </SafeAreaWrapper>
  );
}
