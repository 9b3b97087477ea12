namespace Kelmo.Games.CaminhoVerdadeVida2;

/// <summary>
/// What the maze asks, on a strip along the lower edge, right of the arrows: a sum in which a door is missing, and words
/// that a voice says.
/// </summary>
sealed class AskedSign : SceneObject
{
    const float Height = 96, SumWide = 330;

    readonly Image sum;
    readonly Picture asked, told;

    public AskedSign(CVV2_Questions question, string text, float width) : base("Told")
    {
        var it = new Sum(question.sum2);
        (asked, told) = (it.InARow(), it.InARow(Dye.All[question.answer2]));
        var voice = new SpokenText(text) { Delay = 0.5f };
        TextStyle style = Ui.Reading(width - SumWide - 50, 34) with { Height = Height - 16 };
        Add([
            new("Voice") { voice },
            new("Say again", at: Place.TopLeft(160, 58)) { voice.Button(44) },
            new("Asked", at: Place.BottomLeft(376 + width / 2, Height / 2 + 5))
            {
                new Prop(Pen.Draw(pen => Wood.Box(pen, width, Height, 30, Milk, 6, gleam: false))),
                new SceneObject("Sum", at: ((SumWide - width) / 2, 0)) { (sum = new Image(asked)) },
                new SceneObject("Words", at: (SumWide / 2 - 10, 0)) { new Label(Ui.InEvenLines(text, style), style) },
            },
        ]);
    }

    /// <summary>The missing door is there.</summary>
    public void Tell()
    {
        if (sum.Picture == told) return;
        sum.Picture = told;
        sum.Object.PunchScale(new Vector2(0.12f), 0.4f);
    }

    /// <summary>The missing door is asked for again, as at the beginning.</summary>
    public void Ask() => sum.Picture = asked;
}
