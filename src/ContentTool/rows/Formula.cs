/*
 * Compiles the text of a formula into nested functions that take a Scope. The constructor cuts the
 * text into tokens; Level and Single then walk them through the shared position at, each leaving
 * it behind what it has read. Parse returns the outermost function, which no longer needs that
 * position and can run for many scopes. Syntax faults show while parsing, but unknown functions,
 * missing rows and text used as a number only when the result is run.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Gorvath.ContentTool;

/// <summary>Reads a formula into something that can be worked out many times. Numbers are doubles, truth is 1 or 0.</summary>
internal sealed partial class Formula
{
    /// <summary>
    /// From the loosest binding to the tightest, the index being the level: in 1 + 2 * 3 the
    /// product is read one level deeper, so the result is 7.
    /// </summary>
    private static readonly string[][] Levels = [["or"], ["and"], ["==", "!=", "<=", ">=", "<", ">"], ["+", "-"], ["*", "/", "%"]];

    private readonly List<string> tokens;
    private int at;

    private Formula(string text)
    {
        tokens = [.. Token().Matches(text).Select(static match => match.Value)];
        // Matching skips signs that the pattern doesn't know, so the tokens are joined again and
        // compared with the text. Only plain spaces may be lost; a tab is refused.
        if (string.Concat(tokens) != text.Replace(" ", "")) throw new FormulaException($"\"{text}\" holds a sign that formulas don't know");
    }

    public static Func<Scope, object> Parse(string text)
    {
        var formula = new Formula(text);
        var result = formula.Level(0);
        // Level stops at the first token it can't use: in "1 2" that is the 2.
        if (formula.at < formula.tokens.Count) throw new FormulaException($"\"{formula.tokens[formula.at]}\" is not expected there");
        return result;
    }

    /// <summary>
    /// Signs of two characters stand before those of one, or &lt;= would fall apart. A word may
    /// hold dots, so row.column is one token.
    /// </summary>
    [GeneratedRegex(@"\d+(\.\d+)?|[A-Za-z_][\w.]*|==|!=|<=|>=|[-+*/%<>(),]")]
    private static partial Regex Token();

    /// <summary>
    /// A row counts as its id. An unknown word arrives here as its own text, hence the wording of
    /// the fault.
    /// </summary>
    private static double Number(object value) =>
        value is double number ? number
        : value is Row row ? row.Number("id")
        : double.TryParse((string)value, CultureInfo.InvariantCulture, out number) ? number
        : throw new FormulaException($"\"{value}\" is no number and no known name");

    private static object Truth(bool value) => value ? 1.0 : 0.0;

    /// <summary>
    /// Both sides are already worked out, so "and" and "or" don't skip the right one. Equality
    /// compares as text once either side is text: "5.0" from a column does not equal the number 5.
    /// </summary>
    private static object Apply(string sign, object left, object right) => sign switch
    {
        "==" => Truth(left is string || right is string ? left.ToString() == right.ToString() : Number(left) == Number(right)),
        "!=" => Truth(Number(Apply("==", left, right)) == 0),
        "+" => Number(left) + Number(right),
        "-" => Number(left) - Number(right),
        "*" => Number(left) * Number(right),
        "/" => Number(left) / Number(right),
        "%" => Number(left) % Number(right),
        "<" => Truth(Number(left) < Number(right)),
        ">" => Truth(Number(left) > Number(right)),
        "<=" => Truth(Number(left) <= Number(right)),
        ">=" => Truth(Number(left) >= Number(right)),
        "and" => Truth(Number(left) != 0 && Number(right) != 0),
        _ => Truth(Number(left) != 0 || Number(right) != 0),
    };

    private Func<Scope, object> Level(int level)
    {
        if (level == Levels.Length) return Single();
        var left = Level(level + 1);
        while (at < tokens.Count && Levels[level].Contains(tokens[at]))
        {
            string sign = tokens[at++];
            // Each function needs its own copy of left: the variable is assigned again below, and
            // a function that captured it would call itself without end. Wrapping what came before
            // makes signs group from the left, so 7 - 2 - 1 is 4.
            var (first, second) = (left, Level(level + 1));
            left = scope => Apply(sign, first(scope), second(scope));
        }
        return left;
    }

    private Func<Scope, object> Single()
    {
        string token = at < tokens.Count ? tokens[at++] : throw new FormulaException("the formula ends too early");
        if (token == "-" || token == "not")
        {
            // Reads a single value only, so both signs bind tighter than any other: "not a == b"
            // means "(not a) == b".
            var inner = Single();
            return token == "-" ? scope => -Number(inner(scope)) : scope => Truth(Number(inner(scope)) == 0);
        }
        if (token == "(")
        {
            var inner = Level(0);
            Expect(")");
            return inner;
        }
        if (char.IsDigit(token[0]))
        {
            object number = double.Parse(token, CultureInfo.InvariantCulture);
            return _ => number;
        }
        if (!char.IsLetter(token[0]) && token[0] != '_') throw new FormulaException($"\"{token}\" is not expected there");
        return at < tokens.Count && tokens[at] == "(" ? Call(token) : Name(token);
    }

    private static Func<Scope, object> Name(string name)
    {
        int dot = name.IndexOf('.');
        if (dot < 0) return scope => scope.Find(name) is { } value ? value : name; // an unknown word is text
        // The column is read as text, and one that the row lacks gives an empty text.
        return scope => scope.Find(name[..dot]) is Row row ? row[name[(dot + 1)..]] : throw new FormulaException($"\"{name[..dot]}\" is no row");
    }

    private Func<Scope, object> Call(string name)
    {
        Expect("(");
        var arguments = new List<Func<Scope, object>>();
        while (at < tokens.Count && tokens[at] != ")")
        {
            if (arguments.Count > 0) Expect(",");
            arguments.Add(Level(0));
        }
        Expect(")");
        // Only the chosen branch is run, so a function may call itself behind an "if" and still
        // end. A missing argument shows only when it is needed.
        if (name == "if") return scope => Number(arguments[0](scope)) != 0 ? arguments[1](scope) : arguments[2](scope);
        // Choices count from 0: pick(2, a, b, c) gives c. A fraction is cut off.
        if (name == "pick") return scope => arguments[1 + (int)Number(arguments[0](scope))](scope);
        return scope => Work(name, [.. arguments.Select(argument => argument(scope))], scope);
    }

    private static object Work(string name, object[] values, Scope scope)
    {
        // Functions of the content come before the built-in ones below and can replace them, but
        // not "if" and "pick", which Call has already handled.
        if (scope.FindFunction(name) is { } own)
        {
            if (own.Parameters.Length != values.Length) throw new FormulaException($"{name} takes {own.Parameters.Length} values, not {values.Length}");
            return own.Body(scope.Call(own, values));
        }
        double[] numbers = [.. values.Select(Number)];
        const double tiny = 1e-9; // 10 * 1.1 is eleven, not a hair more
        // In floating point 10 * 1.1 is 11.000000000000002; ceil takes the floor of tiny minus
        // that, which is -11, and gives 11.
        return name switch
        {
            "min" => numbers.Min(),
            "max" => numbers.Max(),
            "round" => Math.Round(numbers[0], MidpointRounding.AwayFromZero),
            "floor" => Math.Floor(numbers[0] + tiny),
            "ceil" => -Math.Floor(tiny - numbers[0]),
            "clamp" => Math.Clamp(numbers[0], numbers[1], numbers[2]),
            _ => throw new FormulaException($"there is no function \"{name}\""),
        };
    }

    private void Expect(string token)
    {
        if (at >= tokens.Count || tokens[at] != token) throw new FormulaException($"\"{token}\" is missing");
        at++;
    }
}
