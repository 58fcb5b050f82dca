/*
 * Holds the icon data of the app under the names that the icon set uses, and reads the drawable
 * outline out of an icon. Each icon is imported from its own module, so a new icon needs both an
 * import and an entry in the object. The type of the allowed names is derived from that object and
 * follows it without further edits. The outline is found by a search in the icon's SVG markup: `
 * d="M1 2"` gives `M1 2`, and markup without such an attribute gives `undefined`. Only the first
 * match is returned, so an icon must consist of a single path to be drawn completely.
 */
import accountMultipleOutline from '@iconify-icons/mdi/account-multiple-outline';
import accountOutline from '@iconify-icons/mdi/account-outline';
import accountRemoveOutline from '@iconify-icons/mdi/account-remove-outline';
import airplane from '@iconify-icons/mdi/airplane';
import alertCircle from '@iconify-icons/mdi/alert-circle';
import alertOutline from '@iconify-icons/mdi/alert-outline';
import arrowLeft from '@iconify-icons/mdi/arrow-left';
import arrowRight from '@iconify-icons/mdi/arrow-right';
import arrowRightThin from '@iconify-icons/mdi/arrow-right-thin';
import autorenew from '@iconify-icons/mdi/autorenew';
import blockHelper from '@iconify-icons/mdi/block-helper';
import bookOpenVariant from '@iconify-icons/mdi/book-open-variant';
import calendarBlankOutline from '@iconify-icons/mdi/calendar-blank-outline';
import calendarText from '@iconify-icons/mdi/calendar-text';
import check from '@iconify-icons/mdi/check';
import checkboxBlankOutline from '@iconify-icons/mdi/checkbox-blank-outline';
import checkboxMarked from '@iconify-icons/mdi/checkbox-marked';
import checkboxMarkedCircleOutline from '@iconify-icons/mdi/checkbox-marked-circle-outline';
import chevronDown from '@iconify-icons/mdi/chevron-down';
import chevronRight from '@iconify-icons/mdi/chevron-right';
import chevronUp from '@iconify-icons/mdi/chevron-up';
import clockOutline from '@iconify-icons/mdi/clock-outline';
import close from '@iconify-icons/mdi/close';
import closeCircle from '@iconify-icons/mdi/close-circle';
import compassOutline from '@iconify-icons/mdi/compass-outline';
import crosshairsGps from '@iconify-icons/mdi/crosshairs-gps';
import directions from '@iconify-icons/mdi/directions';
import domain from '@iconify-icons/mdi/domain';
import email from '@iconify-icons/mdi/email';
import emailOutline from '@iconify-icons/mdi/email-outline';
import fileDocumentOutline from '@iconify-icons/mdi/file-document-outline';
import fire from '@iconify-icons/mdi/fire';
import helpCircleOutline from '@iconify-icons/mdi/help-circle-outline';
import history from '@iconify-icons/mdi/history';
import home from '@iconify-icons/mdi/home';
import homeOutline from '@iconify-icons/mdi/home-outline';
import hospitalBox from '@iconify-icons/mdi/hospital-box';
import imageMultiple from '@iconify-icons/mdi/image-multiple';
import imageOutline from '@iconify-icons/mdi/image-outline';
import informationOutline from '@iconify-icons/mdi/information-outline';
import keyboardBackspace from '@iconify-icons/mdi/keyboard-backspace';
import lightbulbOnOutline from '@iconify-icons/mdi/lightbulb-on-outline';
import lockOutline from '@iconify-icons/mdi/lock-outline';
import magnify from '@iconify-icons/mdi/magnify';
import mapMarker from '@iconify-icons/mdi/map-marker';
import mapMarkerOutline from '@iconify-icons/mdi/map-marker-outline';
import mapMarkerRadiusOutline from '@iconify-icons/mdi/map-marker-radius-outline';
import mapOutline from '@iconify-icons/mdi/map-outline';
import minus from '@iconify-icons/mdi/minus';
import navigationVariant from '@iconify-icons/mdi/navigation-variant';
import navigationVariantOutline from '@iconify-icons/mdi/navigation-variant-outline';
import phone from '@iconify-icons/mdi/phone';
import play from '@iconify-icons/mdi/play';
import plus from '@iconify-icons/mdi/plus';
import shareVariant from '@iconify-icons/mdi/share-variant';
import star from '@iconify-icons/mdi/star';
import starOutline from '@iconify-icons/mdi/star-outline';
import textBoxMultipleOutline from '@iconify-icons/mdi/text-box-multiple-outline';
import train from '@iconify-icons/mdi/train';
import trendingUp from '@iconify-icons/mdi/trending-up';

/**
 * This list contains only the icons that the app uses. The whole icon package would add 3 MB to the
 * first screen.
 */
export const glyphs = {
  'account-multiple-outline': accountMultipleOutline,
  'account-outline': accountOutline,
  'account-remove-outline': accountRemoveOutline,
  airplane,
  'alert-circle': alertCircle,
  'alert-outline': alertOutline,
  'arrow-left': arrowLeft,
  'arrow-right': arrowRight,
  'arrow-right-thin': arrowRightThin,
  autorenew,
  'block-helper': blockHelper,
  'book-open-variant': bookOpenVariant,
  'calendar-blank-outline': calendarBlankOutline,
  'calendar-text': calendarText,
  check,
  'checkbox-blank-outline': checkboxBlankOutline,
  'checkbox-marked': checkboxMarked,
  'checkbox-marked-circle-outline': checkboxMarkedCircleOutline,
  'chevron-down': chevronDown,
  'chevron-right': chevronRight,
  'chevron-up': chevronUp,
  'clock-outline': clockOutline,
  close,
  'close-circle': closeCircle,
  'compass-outline': compassOutline,
  'crosshairs-gps': crosshairsGps,
  directions,
  domain,
  email,
  'email-outline': emailOutline,
  'file-document-outline': fileDocumentOutline,
  fire,
  'help-circle-outline': helpCircleOutline,
  history,
  home,
  'home-outline': homeOutline,
  'hospital-box': hospitalBox,
  'image-multiple': imageMultiple,
  'image-outline': imageOutline,
  'information-outline': informationOutline,
  'keyboard-backspace': keyboardBackspace,
  'lightbulb-on-outline': lightbulbOnOutline,
  'lock-outline': lockOutline,
  magnify,
  'map-marker': mapMarker,
  'map-marker-outline': mapMarkerOutline,
  'map-marker-radius-outline': mapMarkerRadiusOutline,
  'map-outline': mapOutline,
  minus,
  'navigation-variant': navigationVariant,
  'navigation-variant-outline': navigationVariantOutline,
  phone,
  play,
  plus,
  'share-variant': shareVariant,
  star,
  'star-outline': starOutline,
  'text-box-multiple-outline': textBoxMultipleOutline,
  train,
  'trending-up': trendingUp,
};

/**
 * The union of the keys above, so 'arrow-left' is a valid name and the variable name `arrowLeft`
 * is not. Removing or renaming an entry makes the compiler report the places that still use the
 * old name. The type also means that a lookup with a `GlyphName` finds an entry. A plain string,
 * such as a value from a server, has to be mapped to one of these names first.
 */
export type GlyphName = keyof typeof glyphs;

/** Returns the `d` attribute of an icon's `<path>`. The path needs a view box of 24 by 24 units. */
export const outlineOf = (name: GlyphName) => / d="([^"]+)"/.exec(glyphs[name].body)?.[1];
