/**
 * The type of a key also carries the type of what it refers to, so that a lookup returns the right record,
 * component or system without a cast. Components only have texts as keys, because saved boards contain them.
 */
export type StateKey<Data = unknown> = (string | symbol) & { readonly _data?: Data };
export type ComponentKey<Component = unknown> = string & { readonly _component?: Component };
export type SystemKey<System = unknown> = (string | symbol) & { readonly _system?: System };
export type InputType = string | symbol;
