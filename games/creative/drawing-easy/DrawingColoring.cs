using Painting;

namespace Drawing;

/// <summary>A tap gives the area under it the colour that is in use.</summary>
public sealed class DrawingColoring : Component
{
    /// <summary>Around a finger that has just missed a small area, in units of the screen.</summary>
    const float Near = 16;

    const int Directions = 8;

    /// <summary>Seconds in which a second finger follows the first.</summary>
    const float SecondFinger = 0.35f;

    readonly AudioClip paints = Sounds.Effect("drip"), isDone = Sounds.Effect("star");

    /// <summary>Pages that have had their stars.</summary>
    readonly HashSet<PaintedPage> done = [];

    public required DrawingScript drawingScript;

    /// <summary>Drops that fly up where a colour falls.</summary>
    public required IReadOnlyDictionary<SKColor, Template> splashes;

    /// <summary>For a page that is finished.</summary>
    public required Template stars;

    /// <summary>So long after a letter was painted no area is: the finger may lie over both.</summary>
    public float phrasePaintedTimer = 0.2f;

    double phrasePaintedTimestamp;

    /// <summary>What the last tap has changed, in case it was the first finger of two.</summary>
    (Paintable Area, SKColor Before, double At)? last;

    public void SetPhraseDrawingTimer()
    {
        World.Current.Log.Write("Set phrase drawing timer");
        phrasePaintedTimestamp = Time.Now + phrasePaintedTimer;
    }

    public void Paint()
    {
        if (!Input.Pointer.WentDown || Meant(Input.Pointer.Position) is not Paintable area) return;
        last = (area, area.Colour, Time.Now);
        area.Paint(drawingScript.currentColor, null);
        paints.Play();
        splashes[drawingScript.currentColor].Copy(at: Input.Pointer.Position);
        if (area.Object.Parent is not PaintedPage { IsDone: true } page || !done.Add(page)) return;
        isDone.Play();
        stars.Copy(at: page.WorldPosition);
    }

    protected override void OnFrame()
    {
        if (Input.Pointer.IsOverInterface || !drawingScript.CheckTool(AllTools.Drawing) || Time.Now < phrasePaintedTimestamp) return;
        if (Input.Touches.Count > 1) TakeBack();
        else Paint();
    }

    /// <summary>Who comes nearer with two fingers doesn't want to colour.</summary>
    void TakeBack()
    {
        if (last is var (area, before, at) && Time.Now - at < SecondFinger) area.Paint(before, null);
        last = null;
    }

    /// <summary>The area under the finger. The paper between all things is meant only when nothing else is near.</summary>
    static Paintable? Meant(Vector2 place)
    {
        Paintable? under = At(place);
        if (under is not PaintedShape) return under;
        float reach = Near / Camera.Zoom;
        IEnumerable<float> angles = Enumerable.Range(0, Directions).Select(i => i * MathF.Tau / Directions);
        return angles.Select(angle => At(place + reach * new Vector2(MathF.Cos(angle), MathF.Sin(angle)))).OfType<PaintedArea>().FirstOrDefault() ?? under;
    }

    static Paintable? At(Vector2 place) => World.Current.Input.HitAt(place)?.Components.OfType<Paintable>().FirstOrDefault(it => it is not PaintedLetter);
}
