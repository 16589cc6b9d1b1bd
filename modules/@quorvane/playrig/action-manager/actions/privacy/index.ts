export * from './RequestPrivacyConsentAction';
