import { SafeAreaWrapper } from '#/core/components';
import { Strings } from '#/core/constants';
import GstInList from './GstInList';

export default function GstInScreen() {
  return (
    <SafeAreaWrapper headerTitle={Strings.GST_SCREEN.HEADER_TITLE}>
      <GstInList />
    </SafeAreaWrapper>
  );
}
