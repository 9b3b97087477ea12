namespace Art;

/// <summary>A dotted line with an arrow at its end: along it a <see cref="PointingHand"/> drags.</summary>
static class DottedWay
{
    const float Step = 30, HandsRoom = 52, Shortest = 90;
    const int Turns = 24;

    static readonly Picture dot = Pen.Draw(pen => pen.Fill(Shape.Oval(0, 0, 8, 8), Sun, 4));

    /// <summary>Turned to every side, the first one to the right.</summary>
    static readonly IReadOnlyList<Picture> tips = [.. Enumerable.Range(0, Turns).Select(turn => Pen.Draw(pen =>
        pen.At(0, 0, 1, () => pen.Fill(Shape.Round(4, 16, 0, -14, -21, -14, 21), Sun, 5), turn * 360f / Turns)))];

    /// <summary>Leaves room for the hand and what it holds, so that neither is crossed out.</summary>
    /// <param name="on">The hand; the places are seen from its parent.</param>
    public static void Draw(Painter painter, SceneObject on, float restScale, Vector2 from, Vector2 to)
    {
        Vector2 way = to - from;
        float length = way.Length();
        if (length < Shortest) return;
        for (float far = HandsRoom; far < length - Step / 2; far += Step) Put(dot, from + way * (far / length));
        float angle = MathF.Atan2(-way.Y, way.X) / MathF.Tau;                                     // pictures have y downwards
        Put(tips[((int)MathF.Round(angle * Turns) + Turns) % Turns], to);

        void Put(Picture picture, Vector2 place)
        {
            if (Vector2.Distance(place, on.Position) > HandsRoom) painter.Draw(picture, on, restScale, shift: (place - on.Position) / on.Scale);
        }
    }
}
