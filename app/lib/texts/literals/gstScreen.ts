export const GST_SCREEN = {
  HEADER_TITLE: 'GSTIN Details',
  SAVE: 'Save',
  LOADER_TITLE: 'Hang on...',
  EMPTY_GST: 'No GSTIN added yet.',
  GST_TIP_TEXT: 'Claim tax benefits by adding GSTIN details.',
  ADD_GST_BUTTON_TEXT: 'Add new GSTIN',
  GST_NUMBER_ERROR_MESSAGE: 'Enter a valid GST number',
  GST_COMPANY_NAME_ERROR_MESSAGE: 'Enter company’s legal name',
  GST_COMPANY_ADDRESS_ERROR_MESSAGE: 'Enter company’s address',
  ADD_GST_MODAL_HEADING: 'Add GSTIN details',
  EDIT_GST_MODAL_HEADING: 'Edit GSTIN details',
};
