namespace Kelmo.Games.MaiorDoReino2;

/// <summary>Grumo can't bear that somebody is as tall as he is. Then he puts one more box under his feet.</summary>
sealed class BoxTower : SceneObject
{
    public const float BoxHeight = 34;

    /// <summary>So much taller he wants to be, and the most boxes that find room.</summary>
    const float Ahead = 64, Tall = 206;

    const int Most = 8;

    readonly SceneObject grumo;
    readonly AudioClip hop = Sounds.Effect("jump"), drop = Sounds.Effect("drop");
    int boxes;

    public BoxTower(Place at) : base("Grumo's boxes", at) => Add(grumo = new SceneObject("Grumo", scale: 1.5f) { Animals.Grumo.View(flip: true) });

    public float Height => Tall + boxes * BoxHeight;

    /// <summary>The child is so tall now.</summary>
    public void Beat(float child)
    {
        if (boxes == Most || Height >= child + Ahead) return;
        SceneObject box = new Prop(Pictures.Boxes[boxes % Pictures.Boxes.Length], at: (150, boxes * BoxHeight), name: "Box", scale: 0.6f);
        Add(box);
        grumo.ToFront();
        boxes++;
        hop.Play(0.5f);
        box.SlideTo(new(Lean(boxes - 1), (boxes - 1) * BoxHeight), 0.35f);
        box.ScaleTo(1, 0.35f);
        grumo.JumpTo(ToWorld(new(Lean(boxes), boxes * BoxHeight)), 50, 0.5f).Then(() =>
        {
            drop.Play(0.5f);
            grumo.PunchScale(new(0.12f, -0.12f), 0.4f, vibrato: 5);
            Beat(child);
        });
    }

    /// <summary>Somebody else was wrong.</summary>
    public void Giggle() => grumo.PunchPosition(new(0, 24), 0.7f, vibrato: 6);

    /// <summary>The boxes don't lie neatly.</summary>
    static float Lean(int box) => box == 0 ? 0 : MathF.Sin(box * 2.1f) * 9;
}
