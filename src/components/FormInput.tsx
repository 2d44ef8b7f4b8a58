import { FormDate } from "./base/FormDate";
import { FormMap } from "./base/FormMap";
import { FormOption } from "./base/FormOption";
import { FormUpload } from "./base/FormUpload";
import TextFormInput from "./TextFormInput";

/** The fields of the long forms. Each keeps its value in the form, under its `name` or else its `label`. */
export const FormInput = { Text: TextFormInput, Option: FormOption, Date: FormDate, Map: FormMap, Upload: FormUpload };
