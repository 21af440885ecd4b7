/*
 * Numbers the languages; the order must match GameMacro.languageName and the values of
 * UILocalizeValue, which are indexed by it.
 */
namespace Gorvath;

public enum LanguageType
{
    eEn,
    eChs,
    eJap,
    eGer,
    eFr,
    eSpa,
    ePor,
    eRus,
    eChsHexie,
}
