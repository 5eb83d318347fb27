export * from "./createForm";
export * from "./formState";
export * from "./useForm";
