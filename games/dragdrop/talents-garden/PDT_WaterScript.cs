namespace Kelmo.Games.ParabolaDosTalentos1;

/// <summary>
/// The water in Nuva's can. She runs to each vase that was tapped, in turn, and goes along with it while she pours: so a
/// small finger needs no aim.
/// </summary>
sealed class PDT_WaterScript(PDT1_NuvaAnimation nuva) : Component
{
    const float Speed = 1300, Pours = 0.55f, SoundSeconds = 1, Aside = 92, Edge = 700;

    readonly Queue<PDT1_VaseScript> asked = new();
    float pouring, sound;

    public bool IsHeard => sound > 0;

    public void Ask(PDT1_VaseScript vase)
    {
        if (!asked.Contains(vase)) asked.Enqueue(vase);
    }

    /// <summary>What stands under the can gets water, if there is a seed in it.</summary>
    public void WaterVase()
    {
        nuva.StartWaterAnimation();
        sound = SoundSeconds;
        Scenes.FindAll<PDT1_VaseScript>().FirstOrDefault(vase => Room.Of(vase.Object).Contains(Object.WorldPosition))?.WaterVase();
    }

    protected override void OnFrame()
    {
        sound -= Time.Delta;
        if (!asked.TryPeek(out PDT1_VaseScript? vase)) return;
        float at = vase.Object.WorldPosition.X;
        SceneObject girl = nuva.Object;
        bool isLeftOf = at > -300;
        float goal = at + (isLeftOf ? -Aside : Aside), way = goal - girl.X, step = Speed * Time.Delta;
        if (MathF.Abs(at) > Edge) Stop();
        else if (pouring > 0)
        {
            girl.X = goal;
            pouring -= Time.Delta;
            if (pouring <= 0) Stop();
        }
        else if (MathF.Abs(way) > step)
        {
            nuva.Run(toLeft: way < 0);
            girl.X += MathF.Sign(way) * step;
        }
        else
        {
            girl.X = goal;
            nuva.Look(toLeft: !isLeftOf);
            Object.X = isLeftOf ? Aside : -Aside;
            pouring = Pours;
            WaterVase();
        }
    }

    void Stop()
    {
        pouring = 0;
        asked.Dequeue();
        nuva.StopWaterAnimation();
    }
}
