namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>A button that goes on acting while it is held.</summary>
public sealed class JCP_ButtonInputs(Button button, Action m_clicked) : Kelmo.Generics.HoldDownButton(button, m_clicked);
