/*
 * Holds the values of one table row as text and turns them into numbers only when asked, with 0
 * for what can't be read.
 */
namespace Gorvath.ContentTool;

/// <summary>One row, its values still as text.</summary>
internal sealed class Row(Place place, Dictionary<string, string> values)
{
    public Place Place => place;

    public string this[string column]
    {
        get => values.GetValueOrDefault(column, "");
        set => values[column] = value;
    }

    /// <summary>
    /// A fraction such as "1.5" or a number too large for an int gives 0 as well.
    /// </summary>
    public int Int(string column) => int.TryParse(this[column], out int number) ? number : 0;

    public double Number(string column) =>
        double.TryParse(this[column], System.Globalization.CultureInfo.InvariantCulture, out double number) ? number : 0;
}
