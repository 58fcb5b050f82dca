export const onboardingPicture = () => require('../../../public/onboardingImg.svg');
