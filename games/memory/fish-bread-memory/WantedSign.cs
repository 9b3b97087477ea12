/*
 * Shows how many of the wanted things have been found. Call starts a new count and creates the row
 * on which Find relies, so it has to come first; each Find then brings the next thing into the row
 * and raises the count.
 */
namespace Kelmo.Games.LoavesAndFishes;

/// <summary>Stays large above the baskets: what is sought now, a pale one for each that is missing, and the count.</summary>
public sealed class WantedSign : SceneObject
{
    const float Distance = 104;

    readonly Image board = new();
    readonly Label count = new("", new TextStyle(38, Cocoa, Weight.Bold));
    readonly SceneObject number = new("Count"), things = new("Things");
    FoundRow row = null!;
    int found, all;

    public WantedSign(Place at) : base("Wanted", at)
    {
        number.Add(count);
        Add(board);
        Add(things);
        Add(number);
    }

    public void Call(Kind kind, int wanted)
    {
        (found, all) = (0, wanted);
        board.Picture = Pictures.Board(all * Distance + 110);
        // The count stays 88 to the right of the last thing's middle, whatever the number: with 3
        // they are at 156 and 68.
        number.X = all * Distance / 2;
        foreach (SceneObject old in things.Children.ToArray()) old.DestroyNow();
        things.Add(Enumerable.Range(0, all).Select(i => new Prop(Pictures.Gap(kind), at: (-36 + (i - (all - 1) / 2f) * Distance, 0), name: "Gap")));
        things.Add(row = new FoundRow(Enumerable.Repeat(Pictures.Of(kind), all), at: (-36, 0), Distance));
        Write();
    }

    public void Find(Vector2 from)
    {
        row.FindNext(from);
        found++;
        Write();
    }

    void Write() => count.Text = $"{found}/{all}";
}
