import { ImageConst, Strings } from '#/core/constants';
import { getGstinForm, readGstinForm } from '#/core/saved-details/formData';
import { type Picking, SavedListScreen } from '#/core/saved-details/SavedListScreen';
import { useAppSelector } from '#/state/store/hooks';
import { type SavedGstin } from './api';
import { savedGstins } from './savedGstins';

const texts = Strings.GST_SCREEN;

export default function GstInList({ picking }: { picking?: Picking<SavedGstin> }) {
  const state = useAppSelector(({ gstInReducer }) => gstInReducer);
  return (
    <SavedListScreen
      state={state}
      actions={savedGstins.actions}
      picture={ImageConst.emptyGstin()}
      texts={{
        loading: texts.LOADER_TITLE,
        empty: texts.EMPTY_GST,
        tip: texts.GST_TIP_TEXT,
        add: texts.ADD_GST_BUTTON_TEXT,
        addHeading: texts.ADD_GST_MODAL_HEADING,
        editHeading: texts.EDIT_GST_MODAL_HEADING,
      }}
      describe={({ gstin = '', companyName = '', address = '' }) => ({
        title: gstin,
        subTitle: companyName,
        text: address,
      })}
      getForm={(saved) => getGstinForm(saved?.gstin, saved?.companyName, saved?.address)}
      readForm={readGstinForm}
      nameDeleted={() => 'this GSTIN'}
      picking={picking}
    />
  );
}
