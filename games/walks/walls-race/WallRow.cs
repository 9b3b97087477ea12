/*
 * Shows a row of seven walls on a plate, the first four lying already; each call of FallNext
 * shakes the leftmost standing one and then swaps its picture.
 */
namespace MuralhasDeJerico2;

/// <summary>Seven walls in the top row. Four lie there already: three rounds are left.</summary>
public sealed class WallRow : SceneObject
{
    const int All = 7, Fallen = 4;

    const float Apart = 52;

    static readonly Picture plate = Pen.Draw(pen => pen.Fill(Shape.Box(-200, -36, 400, 72, 24), Clear(Milk, 0.92f), 4));

    readonly Image[] walls = [.. Enumerable.Range(0, All).Select(i => new Image(i < Fallen ? Pictures.FallenWall : Pictures.StandingWall))];
    readonly AudioClip thud = Sounds.Effect("stone-drop");
    int fallen = Fallen;

    public WallRow() : base("Walls", Place.Top(54))
    {
        Add(new Prop(plate));
        // Centred on the middle wall: the first is at (0 - 3) * 52 = -156, the last at 156.
        for (int i = 0; i < All; i++) Add(new SceneObject("Wall", at: ((i - (All - 1) / 2f) * Apart, 0)) { walls[i] });
    }

    public void FallNext()
    {
        // With all seven down, a further call does nothing.
        if (fallen == All) return;
        // Counted before the shake ends, so a call meanwhile takes the next wall.
        Image wall = walls[fallen++];
        wall.Object.ShakePosition(5, 0.5f).Then(() =>
        {
            wall.Picture = Pictures.FallenWall;
            thud.Play();
        });
    }
}
