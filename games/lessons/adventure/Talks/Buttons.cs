namespace Brotevo;

/// <summary>Acts in every frame while it is held: left and right.</summary>
public sealed class ButtonInputs(Button button, Action m_clicked) : Kelmo.Generics.HoldDownButton(button, m_clicked), IPressable
{
    public void OnPress(Pointer pointer) => World.Current.Log.Write("som de escudo");

    public void OnRelease(Pointer pointer) => World.Current.Log.Write("som de escudo");
}

/// <summary>Acts when the finger comes down, and not when it is lifted: a jump can't wait.</summary>
public sealed class OnPressButton : BubbleButton
{
    public OnPressButton(Icon icon, SKColor colour, Action myEvent, float radius) : base(icon, colour, myEvent, radius) => AtOnce = true;

    public Action MyEvent => OnClick;
}
