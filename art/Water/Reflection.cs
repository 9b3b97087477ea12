namespace Art;

/// <summary>An upside-down copy below a boat, which waves break up.</summary>
sealed class Reflection : SceneObject
{
    const float Strength = 0.27f, Draught = 24;

    public Reflection(Water water, SceneObject copy, SceneObject boat) : base("Reflection")
    {
        float depth = Draught * copy.Scale.Y;
        copy.Position = new Vector2(0, -depth);
        Add(new SceneObject("Upside down") { new Clip(Shape.Box(-700, -500, 1400, 500, 0)), copy });          // only what is above the water
        Children[0].Angle = 180;
        Children[0].Scale = new Vector2(-1, 1);
        IsFarOff = true;                                              // nobody sees it while the boat is painted
        Add(new Below(water, boat, copy, depth));
    }

    sealed class Below(Water water, SceneObject boat, SceneObject copy, float depth) : Component
    {
        protected override void OnCreated() => Follow();

        protected override void OnAfterFrame() => Follow();

        void Follow()
        {
            copy.Scale = boat.Scale;
            Object.Position = boat.Position + new Vector2(0, depth);
            Object.Alpha = boat.Alpha * Strength * MathF.Max(0, 1 - 5 * water.Heave);
        }
    }
}
