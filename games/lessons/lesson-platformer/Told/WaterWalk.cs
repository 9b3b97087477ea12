namespace Cinematics;

/// <summary>Peter's way to Jesus over the water, in its steps.</summary>
sealed class WaterWalk
{
    const float Comes = 5, Walks = 5, Sinks = 0.66f;

    static readonly AudioClip splash = Sounds.Effect("splash");

    readonly Stage stage;
    readonly bool isDreamt;
    readonly Shore water;
    readonly Person jesus, pedro;

    /// <summary>The middle between Peter and where Jesus stops: whoever looks there sees both.</summary>
    readonly SceneObject between;

    /// <param name="isDreamt">There is no water but in this scene.</param>
    public WaterWalk(Stage stage, bool isDreamt = false)
    {
        (this.stage, this.isDreamt) = (stage, isDreamt);
        stage.Add(between = new SceneObject("Between", at: (stage.At('1') + stage.At('c', -Comes)) / 2));
        stage.Add(water = new Shore(stage.At('1', 1), 21, stage.Light));
        jesus = stage.Actor("Jesus", stage.At('c', 0, Shore.Surface), facesLeft: true, order: Stage.AtSea, also: [Gesture.Walk, Gesture.Welcome]);
        pedro = stage.Actor("Peter", stage.At('1', 3, Shore.Surface), order: Stage.AtSea, also: [Gesture.Walk, Gesture.Struggle]);
        pedro.Active = false;
        jesus.Alpha = 0;
        water.Active = !isDreamt;
    }

    public Wait JesusAppear(float seconds)
    {
        Stage.Gaze.Follow(between);
        water.Active = true;
        jesus.FadeTo(1, seconds);
        return jesus.View.WalkTo(jesus.Position - new Vector2(Comes, 0), 3);
    }

    public void PedroStepsOut()
    {
        stage.Npc.Object.Child("Look")!.Active = false;
        pedro.Active = true;
    }

    public Wait PedroWalks() => pedro.View.WalkTo(pedro.Position + new Vector2(Walks, 0), 2).Then(() =>
    {
        pedro.View.Do(Gesture.Struggle);
        splash.Play();
        pedro.MoveTo(pedro.Position - new Vector2(0, Sinks), 1);
    });

    public Wait JesusHolds()
    {
        Stage.Gaze.Follow(jesus, aside: -1);
        return jesus.View.WalkTo(new Vector2(pedro.X + 1.3f, jesus.Y), 1.5f).Then(() =>
        {
            jesus.View.Do(Gesture.Welcome);
            pedro.View.Do(Gesture.Idle);
            pedro.MoveTo(pedro.Position + new Vector2(0, Sinks), 0.8f);
        });
    }

    /// <summary>On the other side of the water.</summary>
    public void AllAshore()
    {
        (pedro.Active, water.Active) = (false, !isDreamt);
        stage.Npc.Object.Child("Look")!.Active = true;
        stage.Npc.Object.Position = stage.At('c', 8);
        (jesus.Order, jesus.Position) = (Stage.Ashore, stage.At('c', 10));
        Stage.Kiro.Object.WorldPosition = stage.At('c', 5.5f);
        Stage.Gaze.Jump(null);
    }

    public void JesusGoes() => jesus.FadeTo(0, 1).Then(() => jesus.Active = false);
}
