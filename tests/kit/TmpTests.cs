/*
 * Counts, for each text file in two folders, the lines whose picture shows at least one figure. It
 * asserts nothing about them, so the result is only in the output.
 */
using Xunit.Abstractions;
namespace Kelmo.Tests.Kit;
public sealed class TmpTests(ITestOutputHelper o)
{
    [Fact]
    public void Tmp()
    {
        foreach (string game in new[]{"find-the-items","find-the-items-seven"})
        {
            using Play play = Play.Game("find-the-items");
            foreach (string file in Directory.GetFiles("/work/h/copies/search/games/memory/"+game, "*.txt"))
            {
                int people = 0;
                // Each line is a picture of its own; one that throws is written out and the others
                // still count.
                foreach (string line in File.ReadAllLines(file))
                    try { var p = new SearchPicture([line]); if (p.Tree().Any(it => it.Components.OfType<Art.FigureView>().Any())) people++; } catch (Exception e) { o.WriteLine($"BAD {Path.GetFileName(file)}: {line} -- {e.GetType().Name} {e.Message[..Math.Min(70,e.Message.Length)]}"); }
                o.WriteLine($"BAD {Path.GetFileName(file)} people {people}");
            }
        }
    }
}
