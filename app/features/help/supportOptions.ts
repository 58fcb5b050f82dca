import { type GlyphName } from '@tarvilo/ui-kit';
import { Strings } from '#/core/constants';
import { Urls } from '#/lib/api/urls';

const texts = Strings.HELP_AND_SUPPORT_SCREEN;

interface SupportOption {
  /** Name of the option in analytics. */
  key: string;
  label: string;
  icon: GlyphName;
  /** URL of a page on the chain's website. Undefined for the option that deletes the account. */
  getUrl?: () => string;
}

export const supportOptions: SupportOption[] = [
  { key: 'faqs', label: texts.FAQS, icon: 'help-circle-outline', getUrl: () => Urls.faqs },
  {
    key: 'termsAndConditions',
    label: texts.TERMS_AND_CONDITIONS,
    icon: 'file-document-outline',
    getUrl: () => Urls.termsAndConditions,
  },
  {
    key: 'privacyPolicy',
    label: texts.PRIVACY_POLICY,
    icon: 'lock-outline',
    getUrl: () => Urls.privacyPolicy,
  },
  {
    key: 'cancellationPolicy',
    label: texts.CANCELLATION_POLICY,
    icon: 'book-open-variant',
    getUrl: () => Urls.cancellationPolicy,
  },
  { key: 'deleteAccount', label: texts.DELETE_ACCOUNT, icon: 'account-remove-outline' },
];
