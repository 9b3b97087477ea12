namespace Kelmo.Games.DaviEGolias;

/// <summary>Goliath staggers, sits down with a bump and falls asleep. Nobody is hurt.</summary>
sealed class Fall(FigureView body, SceneObject stars, SceneObject spear, float size)
{
    const float Staggers = 1.2f, Sits = 2.1f, Seconds = 3;            // sits and sleeps from then on
    const float OverHead = 218, OverSeat = 190, OverSleeper = 96;

    /// <summary>He goes back to where he was no more than a dot. His fall shall be seen, so he is never smaller than this.</summary>
    const float Smallest = 0.45f;

    public Motion Motion => new Motion(Seconds, (it, t) => Pose(it, t * Seconds))
        .At(0, () =>
        {
            body.Do(Gesture.Stagger);
            stars.Active = spear.Active = true;
        })
        .At(Staggers, () =>
        {
            Bump(Gesture.Sit);
            Sling.instance.Celebrate();
        })
        .At(Sits, () => Bump(Gesture.Sleep));

    void Bump(Gesture next)
    {
        body.Do(next);
        bump.Play();
        if (next == Gesture.Sit) LetAllHop();
    }

    /// <summary>The ground shakes: David, his ring and everything at the edge of the screen.</summary>
    static void LetAllHop()
    {
        SceneObject level = DG1_UIController.instance.currentLevel;
        foreach (SceneObject it in level.Parent!.Children.Concat(level.Children).Where(it => it != level && it.Name is not ("Goliath" or "Birds" or "Land")))
            it.JumpTo(it.WorldPosition, 34, 0.4f);
    }

    void Pose(SceneObject it, float time)
    {
        float down = time < Staggers ? 0 : time < Sits ? time - Staggers : time - Sits;
        it.Scale = new Vector2(size * MathF.Max(1, Smallest / it.Parent!.Scale.X));
        it.Y = time < Staggers ? 0 : 40 * MathF.Abs(MathF.Sin(down * 8)) * MathF.Exp(-4 * down);         // he bounces a little
        stars.Y = time < Staggers ? OverHead : time < Sits ? OverSeat : OverSleeper;
        for (int i = 0; i < stars.Children.Count; i++)
        {
            var (far, aside) = MathF.SinCos(time * 6 + i * 2.1f);
            stars.Children[i].Position = new Vector2(52 * aside, 14 * far);
        }
        float falls = Math.Clamp(time / 0.7f, 0, 1);
        spear.Angle = -88 * Ease.InQuad(falls);
        spear.Y = float.Lerp(100, 8, Ease.InQuad(falls));
    }

    static readonly AudioClip bump = Sounds.Effect("boing");
}
