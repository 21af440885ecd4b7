/*
 * Says why a formula can't be read or worked out; TableReader turns the message into a fault.
 */
namespace Gorvath.ContentTool;

internal sealed class FormulaException(string what) : Exception(what);
