/**
 * A key is a text or a symbol. What stands behind it rides along in the type only, so that looking
 * something up by its key gives the right record, component or system without a cast.
 */
export type StateKey<Data = unknown> = (string | symbol) & { readonly _data?: Data };
export type ComponentKey<Component = unknown> = string & { readonly _component?: Component };
export type SystemKey<System = unknown> = (string | symbol) & { readonly _system?: System };
export type InputType = string | symbol;
