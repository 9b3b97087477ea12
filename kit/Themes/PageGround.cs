using SkiaSharp;

namespace Kelmo;

/// <summary>
/// What is around the people and things of a drawing, so that a page is a whole scene to colour: hills, a beach or the sea, and in
/// free places something far away, such as a house, a tree, the sun. What is above it all is the paper's own colour.
/// </summary>
sealed class PageGround
{
    enum Kind { Hills, Beach, Sea, UnderWater }

    /// <summary>Free room around something that is added.</summary>
    const float Air = 14;

    /// <summary>Above the lower edge.</summary>
    const float Horizon = 96, WaterLine = 430;

    static readonly string[]
        waves = ["Wave", "Ship"], swimmers = ["Whale", "Great fish"], atTheShore = ["Boat", "Boy with boat", "Seagull", "Beach girl", "Whale"],
        weather = ["Sun with rays", "Moon", "Star", "Guiding star", "Cloud", "Rain cloud", "Raincloud", "Thundercloud", "Rainbow"], ofTheNight = ["Moon", "Star", "Guiding star", "Owl"];

    readonly Kind kind;

    /// <summary>People, animals and things of the drawing, and what was put behind them.</summary>
    readonly List<PageToColour.Item> all, added = [];

    public PageGround(IReadOnlyList<PageToColour.Item> items)
    {
        all = [.. items];
        bool Has(string[] some) => items.Any(item => some.Contains(item.Drawn));
        kind = Has(waves) ? Kind.Sea
            : items.Any(item => item.Y > 100 && swimmers.Contains(item.Drawn)) ? Kind.UnderWater
            : Has(atTheShore) ? Kind.Beach
            : Kind.Hills;
        if (kind == Kind.Hills) Add([("House", 150), ("Olive tree", 150), ("Palm", 170)], Horizon + 24);
        if (!Has(weather)) Add([("Sun with rays", 130)], 418);
        if (!Has(ofTheNight)) Add([("Cloud", 84), ("Cloud", 64)], 440);
    }

    /// <param name="room">Of the page, with y downwards.</param>
    public void Draw(Pen pen, SKRect room)
    {
        float foot = PageToColour.Size.Y / 2, line = foot - Horizon;
        SKPath page = Shape.Box(room.Left, room.Top, room.Width, room.Height, 20);

        // From its upper edge down to the end of the page. The edge goes up and down between these five heights.
        SKPath Ground(float left, float hill, float middle, float valley, float right) => Shape.Svg($"""
            M{room.Left - 20} {room.Bottom + 20}V{left}
            C{room.Left * 0.55f} {hill} {room.Left * 0.2f} {hill} 0 {middle}
            S{room.Right * 0.6f} {valley} {room.Right + 20} {right}V{room.Bottom + 20}Z
            """).And(page);

        if (kind == Kind.Hills) pen.Fill(Ground(line - 60, line - 130, line - 40, line - 110, line - 50), Mint, 0);
        if (kind == Kind.Beach) pen.Fill(Ground(line - 60, line - 60, line - 60, line - 60, line - 60), Sky, 0);
        if (kind == Kind.UnderWater) pen.Fill(Ground(foot - WaterLine, foot - WaterLine - 20, foot - WaterLine, foot - WaterLine + 20, foot - WaterLine), Sky, 0);
        foreach (PageToColour.Item item in added) item.Draw(pen);
        if (kind == Kind.Sea) pen.Fill(Ground(line - 40, line - 70, line - 40, line - 10, line - 40), Sky, 0);
        else pen.Fill(Ground(line + 20, line - 10, line + 10, line + 30, line), kind == Kind.Hills ? Meadow : Straw, 0);
    }

    /// <summary>Puts one of these things where nothing else is, as far out as there is room: the first that fits.</summary>
    /// <param name="y">How high above the lower edge.</param>
    void Add((string Drawn, float Height)[] kinds, float y)
    {
        const int Farthest = 390, Step = 30;
        int first = all.Sum(item => item.Drawn.Length), side = first % 2 == 0 ? 1 : -1;       // not the same on every page
        for (int i = 0; i < kinds.Length; i++)
            for (int x = Farthest; x >= 0; x -= Step)
            {
                var (drawn, height) = kinds[(first + i) % kinds.Length];
                PageToColour.Item[] both = [new(drawn, x * side, y, height, FacesLeft: false), new(drawn, -x * side, y, height, FacesLeft: false)];
                if (Array.Find(both, item => IsOnPage(item.Room) && !all.Exists(other => Touch(other.Room, item.Room))) is not PageToColour.Item free) continue;
                all.Add(free);
                added.Add(free);
                return;
            }
    }

    static bool IsOnPage(SKRect room) => MathF.Max(-room.Left, room.Right) + Air <= PageToColour.Size.X / 2;

    static bool Touch(SKRect a, SKRect b) => a.Left < b.Right + Air && b.Left < a.Right + Air && a.Top < b.Bottom + Air && b.Top < a.Bottom + Air;
}
