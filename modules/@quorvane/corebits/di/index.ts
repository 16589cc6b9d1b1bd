export { DI, di, type OptionsOf, type Registration, type RegistrationTable, type ValueOrRecipe } from './DI';
export { type BuilderTable, FROM_BUILDER, FROM_CTX, FROM_DI, InstanceBuilderDI } from './InstanceBuilderDI';
export { InstanceContainerDI, type ScopeRecords } from './InstanceContainerDI';
export { InstanceFunctionDI, InstanceObjectDI, InstanceRawDI, InstanceReferenceDI } from './markers';
export { type CreateOptions, ObjectFactory } from './ObjectFactory';
export * from './registrations';
