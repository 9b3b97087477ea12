namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>
/// The pieces of a colour fly onto those of a word, one onto each: are there as many? What finds no place falls down, and
/// what stays bare shakes.
/// </summary>
sealed class Fitting() : SceneObject("Fitting")
{
    const float Flies = 0.45f, Apart = 0.14f, Lies = 0.75f, Falls = 0.7f, Deep = 620, Topples = 70, Small = 0.3f;

    /// <summary>How long all of it takes.</summary>
    public const float Seconds = 2;

    public void Try(Dye dye, SceneObject colour, IReadOnlyList<SceneObject> boxes)
    {
        Clear();
        float allLie = Flies + dye.Pieces * Apart;
        foreach (SceneObject bare in boxes.Skip(dye.Pieces)) this.Later(allLie, () => bare.ShakeAngle(9, 0.8f, vibrato: 6));
        for (int i = 0; i < dye.Pieces; i++) Add(Piece(dye, colour, boxes[Math.Min(i, boxes.Count - 1)], beyond: Math.Max(0, i - boxes.Count + 1), after: i * Apart, until: allLie + Lies));
    }

    public void Clear()
    {
        foreach (SceneObject old in Children.ToArray()) old.Destroy();
    }

    /// <param name="box">Where it goes, also while the word is moving.</param>
    /// <param name="beyond">So many places further on, where the word has no piece any more.</param>
    SceneObject Piece(Dye dye, SceneObject colour, SceneObject box, int beyond, float after, float until)
    {
        float way = 0, fall = 0;
        var piece = new SceneObject("Piece") { new Image(dye.Cloth) };
        piece.Alpha = 0.85f;
        piece.Add(new EachFrame(Follow));
        Follow();
        piece.Later(after, () => piece.Change(0, 1, Flies, value => way = value, Ease.OutQuad));
        piece.Later(until, () =>
        {
            if (beyond == 0) piece.FadeTo(0, 0.35f).Then(piece.Destroy);
            else piece.Change(0, 1, Falls, value => fall = value, Ease.InQuad).Then(piece.Destroy);
        });
        return piece;

        void Follow()
        {
            float size = box.WorldScale / WorldScale;
            Vector2 goal = ToOwn(box.WorldPosition) + new Vector2(beyond * Ribbon.Step * size, -fall * Deep);
            piece.Position = Vector2.Lerp(ToOwn(colour.WorldPosition), goal, way);
            piece.Scale = new Vector2(size * (Small + (1 - Small) * way));
            piece.Angle = -fall * Topples;
        }
    }
}
