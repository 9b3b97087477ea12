namespace Kelmo.Games.Generics;

/// <summary>
/// Explains something when it comes for the first time, while the game goes on: its picture and a sentence, which is said too. So
/// nobody has to read of it before playing, and after a lost game nobody hears of it again.
/// <code>new FirstSight(Texts.Get("lotus"), Pictures.Lotus, isThere: () => Scenes.Find&lt;NM2_GetLife&gt;() is not null)</code>
/// </summary>
public sealed class FirstSight : SceneObject
{
    const float Width = 640, Height = 108, PictureSize = 92, Lingers = 1, Fades = 0.3f;

    static readonly Picture board = Pen.Draw(pen => Wood.Box(pen, Width, Height, 40, Milk, 7, gleam: false));

    readonly SceneObject sign;

    /// <param name="at">Where it covers nothing that matters; left out, below hearts and clock.</param>
    public FirstSight(string text, Picture thing, Func<bool> isThere, Place? at = null) : base("First sight", at ?? Place.Top(146))
    {
        var voice = new SpokenText(text);
        sign = new SceneObject("Sign", active: false)
        {
            new PopIn(), voice, new Image(board),
            new Prop(Ui.Centred(thing, PictureSize), at: (64 - Width / 2, 0)),
            new SceneObject("Words", at: (48, 0)) { new Label(text, new TextStyle(31, Cocoa, Weight.Bold) { Width = Width - 150, Height = Height - 16, Lines = 2 }) },
        };
        sign.IsFarOff = true;
        Add(sign);
        bool wasThere = false;
        Add(new EachFrame(() =>
        {
            if (wasThere || !isThere()) return;
            wasThere = true;
            if (!Told.IsNew(text)) return;
            foreach (FirstSight earlier in Parent!.Children.OfType<FirstSight>()) earlier.sign.Active = false;       // what comes now is what matters
            sign.Active = true;
            sign.FadeTo(0, Fades).After(voice.Seconds + Lingers).Then(() => sign.Active = false);
        }));
    }
}
