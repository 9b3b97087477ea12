namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>
/// The balls of a tray fly onto a word, one onto each piece: are there as many? Then they lie there until their piece is woven.
/// What finds no place falls down, what stays bare shakes, and all of them are gone.
/// </summary>
sealed class Balls() : SceneObject("Balls")
{
    const float Flies = 0.45f, Apart = 0.14f, Lies = 0.75f, Falls = 0.7f, Deep = 620, Large = 1.15f, Beyond = 92, Faint = 0.2f;

    /// <summary>So long one sees that they don't fit.</summary>
    public const float Seconds = 2;

    /// <summary>The pieces on which balls lie.</summary>
    IReadOnlyList<SceneObject> covered = [];

    public void Try(Dye dye, SceneObject tray, IReadOnlyList<SceneObject> pieces)
    {
        Clear();
        float allLie = Flies + dye.Pieces * Apart;
        bool fit = dye.Pieces == pieces.Count;
        if (fit) MarkMistakes(covered = pieces, Faint);
        foreach (SceneObject bare in pieces.Skip(dye.Pieces)) this.Later(allLie, () => bare.ShakeAngle(9, 0.8f, vibrato: 6));
        for (int i = 0; i < dye.Pieces; i++)
        {
            int beyond = Math.Max(0, i - pieces.Count + 1);
            Add(Ball(dye, tray, pieces[i - beyond], beyond, after: i * Apart, falls: fit ? null : allLie + Lies));
        }
    }

    public void Clear()
    {
        MarkMistakes(covered, 1);
        covered = [];
        this.StopTweens();
        foreach (SceneObject old in Children.ToArray()) old.Destroy();
    }

    /// <summary>The cross of an earlier colour isn't meant for the right balls that lie there now.</summary>
    static void MarkMistakes(IReadOnlyList<SceneObject> pieces, float alpha)
    {
        foreach (SceneObject piece in pieces) piece.Child("Wrong")?.FadeTo(alpha, 0.3f);
    }

    /// <param name="beyond">So many places further on, where the word has no piece any more.</param>
    /// <param name="falls">After so many seconds, if at all.</param>
    SceneObject Ball(Dye dye, SceneObject tray, SceneObject piece, int beyond, float after, float? falls)
    {
        float way = 0, fall = 0;
        var ball = new Prop(dye.Wool, name: "Ball");
        ball.Add(new EachFrame(Follow));
        Follow();
        ball.Later(after, () => ball.Change(0, 1, Flies, value => way = value, Ease.OutQuad));
        if (falls is float until) ball.Later(until, () => ball.Change(0, 1, Falls, value => fall = value, Ease.InQuad).Then(ball.Destroy));
        return ball;

        void Follow()
        {
            if (falls is null && piece.Child("Right") is { IsActive: true }) ball.Destroy();
            Vector2 goal = ToOwn(piece.WorldPosition) + new Vector2(beyond * Beyond, -fall * Deep);
            ball.Position = Vector2.Lerp(ToOwn(tray.WorldPosition), goal, way);
            ball.Scale = new Vector2(0.7f + (Large - 0.7f) * way);
            ball.Angle = -way * 180 - fall * 200;
        }
    }
}
