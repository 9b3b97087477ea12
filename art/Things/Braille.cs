using System.Globalization;

namespace Art;

/// <summary>The letters that fingers read: up to six raised dots, 1 to 3 down the left side, 4 to 6 down the right.</summary>
public static class Braille
{
    static readonly Dictionary<char, string> dots = new()
    {
        ['A'] = "1", ['B'] = "12", ['C'] = "14", ['D'] = "145", ['E'] = "15", ['F'] = "124", ['G'] = "1245", ['H'] = "125", ['I'] = "24", ['J'] = "245",
        ['K'] = "13", ['L'] = "123", ['M'] = "134", ['N'] = "1345", ['O'] = "135", ['P'] = "1234", ['Q'] = "12345", ['R'] = "1235", ['S'] = "234", ['T'] = "2345",
        ['U'] = "136", ['V'] = "1236", ['W'] = "2456", ['X'] = "1346", ['Y'] = "13456", ['Z'] = "1356", ['Ç'] = "12346", ['Ñ'] = "12456",
        ['Á'] = "12356", ['À'] = "1246", ['Â'] = "16", ['Ã'] = "345", ['É'] = "123456", ['Ê'] = "126", ['Í'] = "34", ['Ó'] = "346", ['Ô'] = "1456", ['Õ'] = "246", ['Ú'] = "23456", ['Ü'] = "1256",
    };

    /// <summary>Nothing for what isn't a letter. In Spanish É is another one than in Portuguese.</summary>
    public static string DotsOf(char letter, bool spanish = false)
    {
        char written = char.ToUpper(letter, CultureInfo.InvariantCulture);
        return spanish && written == 'É' ? "2346" : dots.GetValueOrDefault(written, "");
    }

    /// <summary>Around a place; where no dot is raised a trace shows the pattern.</summary>
    /// <param name="apart">From one dot to the next.</param>
    public static void Draw(Pen pen, char letter, float x, float y, float apart, SKColor colour, bool spanish = false)
    {
        string raised = DotsOf(letter, spanish);
        for (int dot = 1; dot <= 6; dot++)
        {
            float left = x + (dot > 3 ? 0.5f : -0.5f) * apart, top = y + ((dot - 1) % 3 - 1) * apart;
            if (!raised.Contains((char)('0' + dot))) pen.Mark(Shape.Oval(left, top, apart * 0.11f, apart * 0.11f), Clear(Chestnut, 0.3f));
            else
            {
                pen.Mark(Shape.Oval(left + 1, top + 2, apart * 0.44f, apart * 0.44f), Chestnut);
                pen.Mark(Shape.Oval(left, top, apart * 0.41f, apart * 0.41f), colour);
            }
        }
    }
}
