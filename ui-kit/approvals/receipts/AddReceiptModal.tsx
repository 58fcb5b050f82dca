import { StyleSheet, View } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { CardText } from '../../corporate/CardText';
import { TitleRow } from '../../corporate/TitleRow';
import { PICKER_TYPE } from '../../enums/internal';
import { Upload } from '../../icons/actions';
import { Camera, Image } from '../../icons/things';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';

const sources = [
  { type: PICKER_TYPE.CAMERA, icon: Camera, label: Strings.openCamera },
  { type: PICKER_TYPE.GALLERY, icon: Image, label: Strings.uploadFromGallery },
  { type: PICKER_TYPE.FILE_MANAGER, icon: Upload, label: Strings.importFromFiles },
];

interface AddReceiptModalProps {
  onPress: (source: keyof typeof PICKER_TYPE) => void;
}

/** Lets the user choose where the next receipt comes from: the camera, the gallery or a file. */
export const AddReceiptModal = ({ onPress }: AddReceiptModalProps) => (
  <View style={styles.sheet}>
    <TitleRow title={Strings.addAReceipt} />
    <View>
      {sources.map(({ type, icon: SourceIcon, label }) => (
        <FTouchableOpacity
          key={type}
          accessibilityRole="button"
          onPress={() => onPress(type)}
          style={styles.row}
        >
          <SourceIcon />
          <CardText size={14} color={Color.BATTLESHIP_GREY_TWO}>
            {label}
          </CardText>
        </FTouchableOpacity>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  sheet: { padding: 16, gap: 8, backgroundColor: Color.WHITE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
});
